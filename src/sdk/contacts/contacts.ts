import type { ContactRecord, ContactRequestRecord } from "../api/contacts"
import type { OrvexSDK } from "../orvexSDK"

export type { ContactRecord, ContactRequestRecord }

type Entry = { uuid: string }
type Person = { email: string }

/** The user's contacts, contact requests and blocked users. None of this data is encrypted. */
export class Contacts {
  constructor(private readonly sdk: OrvexSDK) {}

  all(): Promise<ContactRecord[]> {
    return this.api().all()
  }

  incomingRequests(): Promise<ContactRequestRecord[]> {
    return this.api().requestsIn()
  }

  incomingRequestsCount(): Promise<unknown> {
    return this.api().requestsInCount()
  }

  outgoingRequests(): Promise<ContactRequestRecord[]> {
    return this.api().requestsOut()
  }

  deleteOutgoingRequest(request: Entry): Promise<void> {
    return this.api().requestsOutDelete(request)
  }

  sendRequest(person: Person): Promise<void> {
    return this.api().requestsSend(person)
  }

  acceptRequest(request: Entry): Promise<void> {
    return this.api().requestsAccept(request)
  }

  denyRequest(request: Entry): Promise<void> {
    return this.api().requestsDeny(request)
  }

  remove(contact: Entry): Promise<void> {
    return this.api().delete(contact)
  }

  blocked(): Promise<ContactRequestRecord[]> {
    return this.api().blocked()
  }

  block(person: Person): Promise<void> {
    return this.api().blockedAdd(person)
  }

  /** Unblocks a user. It takes the uuid of the entry in the blocked list, not that of the contact. */
  unblock(blocked: Entry): Promise<void> {
    return this.api().blockedDelete(blocked)
  }

  private api() {
    return this.sdk.api(3).contacts()
  }
}
