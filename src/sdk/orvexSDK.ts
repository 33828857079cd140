import { API, type APITree } from "./api/api"
import { Chats } from "./chats/chats"
import { Cloud } from "./cloud/cloud"
import type { FollowUpReport } from "./cloud/followUp"
import type { SDKConfig } from "./config"
import { ANONYMOUS_SDK_CONFIG, PLACEHOLDER } from "./constants"
import { Contacts } from "./contacts/contacts"
import { Crypto } from "./crypto/crypto"
import { createCryptoUtils } from "./crypto/utils"
import { EventEmitter } from "./events"
import { FS } from "./fs"
import { host, type Http } from "./host"
import { Lock } from "./lock"
import { Notes } from "./notes/notes"
import type { SDKWorker } from "./sdkWorker"
import { type Credentials, login, register, type Registration } from "./signIn"
import { Socket } from "./socket/socket"
import { append } from "./streams/append"
import { streamDecodeBase64, streamEncodeBase64 } from "./streams/base64"
import { User } from "./user/user"
import { utils } from "./utils"
import { clearTempDirectory } from "./utils/files"

/**
 * The platform client for one account at a time. The constructor derives no keys and sends no requests, because the app
 * calls it before its first frame.
 */
export class OrvexSDK {
  config!: SDKConfig
  readonly socket = new Socket()
  readonly _locks = {
    driveWrite: new Lock({ sdk: this, resource: "drive-write" }),
    notesWrite: new Lock({ sdk: this, resource: "notes-write" }),
    chatsWrite: new Lock({ sdk: this, resource: "chats-write" }),
    intensive: new Lock({ sdk: this, resource: "intensive" }),
    auth: new Lock({ sdk: this, resource: "auth" })
  }
  readonly utils = {
    ...utils,
    crypto: createCryptoUtils(host().crypto),
    streams: { append, decodeBase64: streamDecodeBase64, encodeBase64: streamEncodeBase64 }
  }
  /** An emitter for callers to use. The SDK itself emits nothing on it. */
  readonly events = new EventEmitter<Record<string, unknown[]>>()
  /** Lets the caller remember drive changes that may be interrupted halfway. */
  onFollowUp?: (report: FollowUpReport) => void

  private currentWorkerWorkIndex = 0
  private hmacKey?: { privateKey: string; key: string }

  // The modules are created by `init`, which the constructor calls.
  private _crypto!: Crypto
  private _api!: API
  private _cloud!: Cloud
  private _fs!: FS
  private _notes!: Notes
  private _chats!: Chats
  private _contacts!: Contacts
  private _user!: User

  constructor(
    config?: Partial<SDKConfig>,
    private workers: (SDKWorker | undefined)[] = [],
    readonly httpClient: Http = host().http
  ) {
    this.init(config)
  }

  /** Switches to another configuration. The modules are recreated; the locks and the socket are kept. */
  init(config?: Partial<SDKConfig>): void {
    this.config = { ...ANONYMOUS_SDK_CONFIG, ...config }
    this._crypto = new Crypto(this)
    this._api = new API(this)
    this._cloud = new Cloud(this)
    this._fs = new FS({ sdk: this, connectToSocket: this.config.connectToSocket })
    this._notes = new Notes(this)
    this._chats = new Chats(this)
    this._contacts = new Contacts(this)
    this._user = new User(this)
  }

  login(credentials: Credentials = {}): Promise<void> {
    return login(this, credentials)
  }

  /** Registers a new account. Its keys are created at its first login. */
  register(registration: Registration): Promise<void> {
    return register(this, registration)
  }

  /** Resets the local configuration only. The API key stays valid on the platform. */
  logout(): void {
    this.init()
  }

  /** Checks that the configuration is complete. This is also true for the signed-out placeholder configuration. */
  isLoggedIn(): boolean {
    const { apiKey, masterKeys, publicKey, privateKey, baseFolderUUID, userId, authVersion } = this.config
    return (
      [apiKey, masterKeys, publicKey, privateKey, baseFolderUUID].every(value => value?.length > 0) &&
      userId > 0 &&
      [1, 2, 3].includes(authVersion)
    )
  }

  api(version: number): APITree {
    if (version !== 3) throw new Error(`API version ${version} does not exist`)
    return this._api.v3()
  }

  crypto(): Crypto {
    return this._crypto
  }

  fs(): FS {
    return this.signedIn(this._fs)
  }

  cloud(): Cloud {
    return this.signedIn(this._cloud)
  }

  notes(): Notes {
    return this.signedIn(this._notes)
  }

  chats(): Chats {
    return this.signedIn(this._chats)
  }

  contacts(): Contacts {
    return this.signedIn(this._contacts)
  }

  user(): User {
    return this.signedIn(this._user)
  }

  setSDKWorkers(workers: (SDKWorker | undefined)[]): void {
    this.workers = workers
  }

  /** Returns the next registered worker (round-robin), or this instance's own. Call it again for each operation. */
  getWorker(): SDKWorker {
    if (this.currentWorkerWorkIndex >= this.workers.length) this.currentWorkerWorkIndex = 0
    const worker = this.workers[this.currentWorkerWorkIndex]
    this.currentWorkerWorkIndex++
    return worker ?? this.getBaseWorker()
  }

  getBaseWorker(): SDKWorker {
    const file = () => this.api(3).file()
    return {
      crypto: { encrypt: this._crypto.encrypt(), decrypt: this._crypto.decrypt(), utils: this._crypto.utils },
      api: {
        v3: {
          file: {
            upload: { chunk: { buffer: { fetch: params => file().upload().chunk().buffer(params) } } },
            download: { chunk: { buffer: { fetch: params => file().download().chunk().buffer(params) } } }
          }
        }
      }
    }
  }

  /** Returns the key for name and search hashes. It is derived from the private key and cached. */
  async generateHMACKey(): Promise<string> {
    const { privateKey } = this.config
    if (privateKey === "" || privateKey === PLACEHOLDER) {
      throw new Error("No private key set for HMAC key generation.")
    }
    if (this.hmacKey?.privateKey !== privateKey) {
      const key = await this.getWorker().crypto.utils.generatePrivateKeyHMAC(privateKey)
      this.hmacKey = { privateKey, key }
      return key
    }
    return this.hmacKey.key
  }

  async clearTemporaryDirectory(): Promise<void> {
    await clearTempDirectory({ tmpDir: `${this.config.tmpPath || host().tmpPath}/orvex-sdk` })
  }

  private signedIn<Module>(module: Module): Module {
    if (!this.isLoggedIn()) throw new Error("Not authenticated, please call login() first")
    return module
  }
}
