/*
 * Shows one participant of a note as a list item, with a context menu on the whole row and the
 * same menu behind an ellipsis button. The choices are built once per render from the note and the
 * participant, and both menus receive them, so they can't differ. The row keeps no state: a choice
 * calls an action with the note and the user id, and the new state comes back through the props.
 */
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, SMALL_SUBTITLE } from "@/ui/lists/listItem"
import { Menu } from "@/ui/menus/menu"
import type { NoteParticipant, NoteRecord } from "@/worker/records"
import { choice, menuOf } from "../menuChoices"
import { removeParticipant, setWritePermission } from "./participantActions"
import { ParticipantAvatar } from "./participantAvatar"
import { nameOf } from "./useOtherParticipants"

/** One participant. Only the note's owner has a menu here, and only for people whose id is known. */
export function NoteParticipantRow({ info, note }: { info: RowInfo<NoteParticipant>; note: NoteRecord }) {
  const participant = info.item
  const name = nameOf(participant)
  const { userId } = participant
  // Putting the checked `userId` back into the copy gives it the type `number`, which
  // `participantChoices` requires. An empty array also hides the ellipsis button below.
  const choices = note.isOwner && userId !== undefined ? participantChoices(note, { ...participant, userId }) : []
  const menu = menuOf(choices)
  return (
    <Menu type="context" {...menu}>
      <ListItem
        {...info}
        item={{ title: name, subTitle: participant.email }}
        removeSeparator
        textNumberOfLines={1}
        subTitleNumberOfLines={1}
        subTitleClassName={SMALL_SUBTITLE}
        leftView={
          <View className="justify-center px-4">
            <ParticipantAvatar participant={participant} size={36} />
          </View>
        }
        rightView={
          choices.length > 0 ? (
            <Menu type="dropdown" className="px-4" {...menu}>
              <Button variant="plain" size="icon" aria-label={name}>
                <Icon name="ellipsis" />
              </Button>
            </Menu>
          ) : undefined
        }
      />
    </Menu>
  )
}

/**
 * The first choice is a toggle: while `permissionsWrite` is true it is checked and sends false,
 * and otherwise it sends true. Both callbacks return the action's promise, so a failure reaches
 * their caller.
 */
const participantChoices = (
  note: NoteRecord,
  { userId, permissionsWrite }: Pick<NoteParticipant, "permissionsWrite"> & { userId: number }
) => [
  choice(
    permissionsWrite ? "revokeWriteAccess" : "allowWriteAccess",
    translateMemoized("notes.participants.menu.permissionsWrite"),
    "pencil",
    () => setWritePermission(note, userId, !permissionsWrite),
    { checked: permissionsWrite }
  ),
  choice(
    "remove",
    translateMemoized("notes.participants.menu.remove"),
    "delete-off-outline",
    () => removeParticipant(note, userId),
    { destructive: true }
  )
]
