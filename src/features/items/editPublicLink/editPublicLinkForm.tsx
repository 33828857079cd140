/*
 * Shows the settings of one item's public link and collects edits in a local `changes` object
 * until they are saved. Each row prefers a touched value to the one from `status`, so the screen
 * previews what a save would send. Saving and sharing go through the link service, which fetches
 * the link again and refreshes the status query, and the result returns through the `status` prop.
 * Switching the link on or off bypasses `changes` and takes effect at once.
 */
import { useState } from "react"
import { showError } from "@/core/prompts/alerts"
import { type TextKey, translateMemoized } from "@/core/text/i18n"
import { type ItemPublicLinkStatus, openLinkOf, type PublicLink } from "@/features/drive/queries/itemPublicLinkStatus"
import { isConfirmed } from "@/features/drive/service/removal"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { Toggle } from "@/ui/controls/toggle"
import { Toolbar, ToolbarCTA } from "@/ui/controls/toolbar"
import { Icon } from "@/ui/icon"
import { type SettingsGap, type SettingsItem, SettingsList } from "@/ui/lists/settingsList"
import { Menu } from "@/ui/menus/menu"
import { createDropdownItem } from "@/ui/menus/menuItems"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import { useConfirmLeaving } from "@/ui/useConfirmLeaving"
import {
  askForLinkPassword,
  type LinkChanges,
  savePublicLink,
  sharePublicLink,
  togglePublicLink
} from "./publicLinkService"

/** The expiration choices and their labels, in the order of the dropdown. */
const EXPIRATIONS = {
  never: "editPublicLink.items.expirationNever",
  "1h": "editPublicLink.items.expiration1h",
  "6h": "editPublicLink.items.expiration6h",
  "1d": "editPublicLink.items.expiration1d",
  "3d": "editPublicLink.items.expiration3d",
  "7d": "editPublicLink.items.expiration7d",
  "14d": "editPublicLink.items.expiration14d",
  "30d": "editPublicLink.items.expiration30d"
} as const satisfies Record<string, TextKey>

/** Shown instead of a password, which only the people who set it know. */
const PASSWORD_DOTS = "••••••"

export function EditPublicLinkForm({ status }: { status: ItemPublicLinkStatus }) {
  const { colors } = useColorScheme()
  // Holds only what the user has touched. A missing key means "keep the link's value", so nothing
  // from `status` may be copied in here.
  const [changes, setChanges] = useState<LinkChanges>({})
  const [isToggling, setIsToggling] = useState(false)
  const link = openLinkOf(status)
  // Counts keys and does not compare values. Switching the download button off and on again leaves
  // `{ enableDownload: true }`, which still counts as unsaved even if the link already has that
  // value.
  const isUnsaved = Object.keys(changes).length > 0
  useConfirmLeaving(isUnsaved, "editPublicLink.unsavedChanges")
  // Merges into the latest state rather than the one of this render, because the password arrives
  // only after a prompt has been awaited.
  const change = (changed: LinkChanges) => setChanges(previous => ({ ...previous, ...changed }))

  async function toggle(): Promise<void> {
    // Only switching off needs a confirmation. Returning before `setIsToggling` leaves the switch
    // where it was.
    if (link && !(await isConfirmed("disablePublicLink"))) return
    setIsToggling(true)
    // The service also waits for the status to be fetched again, so the switch stays inverted
    // until then. Catching the error here lets the next line run after a failure too, otherwise
    // the switch would stay in the wrong position.
    await togglePublicLink(status).catch(showError)
    setIsToggling(false)
  }

  async function editPassword(): Promise<void> {
    const password = await askForLinkPassword()
    // Compare with `undefined` rather than testing for truth: an empty string is a real answer
    // that removes the password, while `undefined` means the prompt was cancelled.
    if (password !== undefined) change({ password })
  }

  async function save(): Promise<boolean> {
    // The edits are dropped only after a successful save. If the user cancels the password prompt
    // or the request fails, they stay on the screen and can be saved again.
    const saved = await savePublicLink(status.item, changes)
    if (saved) setChanges({})
    return saved
  }

  /** Saves first. Otherwise the link would be handed out without the password that the screen already shows. */
  async function shareLink(): Promise<void> {
    // A cancelled save returns false, and then nothing is shared.
    if (!isUnsaved || (await save())) await sharePublicLink(status.item)
  }

  // Called only while a link exists. The touched values are merged with `??`, so that an empty
  // password or `false` still wins: with `{ password: "" }` the dots disappear although the link
  // has a password, and `{ enableDownload: false }` shows the toggle as off.
  const linkRows = (link: PublicLink): (SettingsItem | SettingsGap)[] => [
    "gap-0",
    {
      id: "1",
      title: translateMemoized("editPublicLink.items.password"),
      rightText: (changes.password ?? link.password) ? PASSWORD_DOTS : undefined,
      rightView: (
        <Button variant="plain" size="small" onPress={() => void editPassword()}>
          <Text>{translateMemoized("editPublicLink.items.edit")}</Text>
        </Button>
      )
    },
    {
      id: "2",
      title: translateMemoized("editPublicLink.items.expiration"),
      rightView: (
        <ExpirationMenu
          value={changes.expiration ?? link.expirationText}
          onChange={expiration => change({ expiration })}
        />
      )
    },
    {
      id: "3",
      title: translateMemoized("editPublicLink.items.downloadButton"),
      rightView: (
        <Toggle
          value={changes.enableDownload ?? link.downloadButton}
          onValueChange={enableDownload => change({ enableDownload })}
        />
      )
    },
    {
      id: "4",
      title: translateMemoized("editPublicLink.items.shareLink"),
      rightView: (
        <Button variant="tonal" size="icon" className="mx-0" onPress={() => void shareLink().catch(showError)}>
          <Icon name="send-outline" size={20} color={colors.foreground} />
        </Button>
      )
    }
  ]

  return (
    <>
      <Container className="bg-background">
        <SettingsList
          items={[
            {
              id: "0",
              title: translateMemoized("editPublicLink.items.enabled"),
              // The switch changes immediately, while the link's other rows update once the platform has responded.
              rightView: <Toggle value={(link !== undefined) !== isToggling} onValueChange={() => void toggle()} />
            },
            ...(link ? linkRows(link) : [])
          ]}
        />
      </Container>
      <Toolbar
        rightView={
          <ToolbarCTA
            testID="editPublicLink.save"
            icon={{ name: "check" }}
            aria-label={translateMemoized("selectDriveItems.header.done")}
            disabled={!isUnsaved}
            onPress={() => void save().catch(showError)}
          />
        }
      />
    </>
  )
}

/** A word that another app has chosen is shown as "never". */
function ExpirationMenu({ value, onChange }: { value: string; onChange: (value: string) => void }) {
  // The fallback affects the label only. Unless the user picks an entry, `changes.expiration`
  // stays unset and a save sends the link's own word back.
  const shown = isExpiration(value) ? value : "never"
  return (
    <Menu
      type="dropdown"
      items={Object.entries(EXPIRATIONS).map(([actionKey, text]) =>
        createDropdownItem({ actionKey, title: translateMemoized(text) })
      )}
      onItemPress={({ actionKey }) => isExpiration(actionKey) && onChange(actionKey)}
    >
      <Button variant="plain" size="small">
        <Text>{translateMemoized(EXPIRATIONS[shown])}</Text>
      </Button>
    </Menu>
  )
}

/**
 * Accepts own keys only. With the `in` operator, an inherited name such as "toString" would pass
 * and then be used to look up a label.
 */
const isExpiration = (word: string): word is keyof typeof EXPIRATIONS => Object.hasOwn(EXPIRATIONS, word)
