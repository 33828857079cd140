/*
 * Offers one button for each kind of overlay: prompts, loader, action sheet, sheets, banners and
 * toasts, several also with text that is far too long. The buttons are made from a table of
 * functions, so a new overlay needs only a new entry. Some results are appended to a log at the
 * top of the page, which shows what an overlay answered and in which order.
 */
import { useState } from "react"
import { View } from "react-native"
import { alertPrompt } from "@/core/prompts/alertPrompt"
import { alerts } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { inputPrompt } from "@/core/prompts/inputPrompt"
import { Button } from "../../controls/button"
import { showActionSheet } from "../../menus/actionSheet"
import { Sheet, useSheetRef } from "../../overlays/sheet"
import { Text } from "../../text"
import { Samples } from "../samples"

/**
 * One sentence of 64 characters, its trailing space included, repeated to 768. `slice(0, 64)`
 * therefore gives exactly one sentence, while `slice(0, 200)` stops eight characters into the
 * fourth.
 */
const LONG = "The master keys open everything that is stored in this account. ".repeat(12)

export default function Overlays() {
  const sheet = useSheetRef()
  const longSheet = useSheetRef()
  const [log, setLog] = useState<(string | number)[]>([])
  // Appends through the function form, because an answer can arrive long after the render that
  // opened the overlay; adding to the outer `log` could drop entries made in between.
  const record = (entry: string | number) => setLog(log => [...log, entry])
  // The keys are the button labels as well as the React keys. Each function returns a promise, the
  // sheets and banners by means of `async`, so the buttons can treat them alike.
  const openers = {
    Question: () => alertPrompt({ title: "Log out", message: "Do you want to log out of this account?" }),
    "Long question": () =>
      alertPrompt({ title: LONG.slice(0, 64), message: LONG, okText: "Export the master keys now" }),
    // Cancelling is logged as a word of its own, since a cancelled answer is told apart by its
    // flag and not by its text.
    Text: () =>
      inputPrompt({
        title: "Rename file",
        materialIcon: { name: "pencil" },
        prompt: { type: "plain-text", keyboardType: "default", defaultValue: "holiday.txt", placeholder: "File name" }
      }).then(answer => record(answer.cancelled ? "cancelled" : answer.text)),
    Password: () =>
      inputPrompt({
        title: "Enter your password",
        materialIcon: { name: "lock-outline" },
        prompt: { type: "secure-text", keyboardType: "default", defaultValue: "", placeholder: "Password" }
      }),
    // The promise resolves after two seconds, which is how long the wrapped work lasts.
    Loader: () => withLoader(false, () => new Promise(resolve => setTimeout(resolve, 2000))),
    "Action sheet": async () => {
      // "Cancel" sits at index 5, and both `destructive` and `cancelIndex` below name that number.
      // Adding or removing an option means changing both.
      const options = ["Upload files", "Upload media", "Create text file", "Create directory", "Take photo", "Cancel"]
      record(
        await showActionSheet({
          options: options.map((title, index) => ({ title, destructive: index === 5 })),
          cancelIndex: 5
        })
      )
    },
    // The ref is null until the sheet is mounted, hence the optional call. This sheet reports to
    // the log: its index when it opens, and -1 once when it is dismissed, also after the Close
    // button.
    Sheet: async () => sheet.current?.present(),
    "Long sheet": async () => longSheet.current?.present(),
    Banner: async () => alerts.error("The file could not be uploaded."),
    "Long banner": async () => alerts.error(LONG),
    Toast: async () => alerts.normal("Copied to clipboard."),
    "Long toast": async () => alerts.normal(LONG.slice(0, 200)),
    "Error toast": async () => alerts.nativeError("This video cannot be played.")
  }
  // Entries are joined by spaces, so opening the first sheet and closing it again leaves "0 -1".
  return (
    <Samples>
      <Text testID="log">{log.join(" ")}</Text>
      {Object.entries(openers).map(([name, open]) => (
        <Button key={name} variant="tonal" onPress={() => void open()}>
          <Text>{name}</Text>
        </Button>
      ))}
      <Sheet ref={sheet} label="Sheet" enablePanDownToClose onChange={record}>
        <View className="gap-4 p-4">
          <Text variant="heading">holiday.jpg</Text>
          <Text>3 MB, changed yesterday</Text>
          <Button variant="tonal" onPress={() => sheet.current?.forceClose()}>
            <Text>Close</Text>
          </Button>
        </View>
      </Sheet>
      <Sheet ref={longSheet} label="Long sheet" enablePanDownToClose>
        <Text className="p-4">{LONG.repeat(3)}</Text>
      </Sheet>
    </Samples>
  )
}
