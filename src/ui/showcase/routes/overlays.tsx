import { alertPrompt } from "@/core/prompts/alertPrompt"
import { alerts } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { inputPrompt } from "@/core/prompts/inputPrompt"
import { View } from "react-native"
import { showActionSheet } from "../../actionSheet"
import { Button } from "../../button"
import { Sheet, useSheetRef } from "../../sheet"
import { Text } from "../../text"
import { Samples } from "../samples"

const LONG = "The master keys open everything that is stored in this account. ".repeat(12)

export default function Overlays() {
  const sheet = useSheetRef()
  const openers = {
    Question: () => alertPrompt({ title: "Log out", message: "Do you want to log out of this account?" }),
    "Long question": () =>
      alertPrompt({ title: LONG.slice(0, 64), message: LONG, okText: "Export the master keys now" }),
    Text: () => ask("plain-text", "default", "holiday.txt"),
    Password: () => ask("secure-text", "default", ""),
    Loader: () => withLoader(false, () => new Promise(resolve => setTimeout(resolve, 2000))),
    "Action sheet": async () => {
      const options = ["Upload files", "Upload media", "Create text file", "Create directory", "Take photo", "Cancel"]
      const answer = await showActionSheet({ options, cancelIndex: 5, destructiveIndex: 5 })
      alerts.normal(`Chosen: ${answer}`)
    },
    Sheet: async () => sheet.current?.present(),
    Banner: async () => alerts.error("The file could not be uploaded."),
    "Long banner": async () => alerts.error(LONG),
    Toast: async () => alerts.normal("Copied to clipboard."),
    "Long toast": async () => alerts.normal(LONG.slice(0, 200)),
    "Error toast": async () => alerts.nativeError("This video cannot be played.")
  }
  return (
    <Samples>
      {Object.entries(openers).map(([name, open]) => (
        <Button key={name} variant="tonal" onPress={() => void open()}>
          <Text>{name}</Text>
        </Button>
      ))}
      <Sheet ref={sheet} enablePanDownToClose onChange={index => alerts.normal(`Sheet at ${index}`)}>
        <View className="gap-4 p-4 pb-safe-or-4">
          <Text variant="heading">holiday.jpg</Text>
          <Text>3 MB, changed yesterday</Text>
          <Button variant="tonal" onPress={() => sheet.current?.forceClose()}>
            <Text>Close</Text>
          </Button>
        </View>
      </Sheet>
    </Samples>
  )
}

const ask = (type: "plain-text" | "secure-text", keyboardType: "default" | "email-address", defaultValue: string) =>
  inputPrompt({
    title: type === "plain-text" ? "Rename file" : "Enter your password",
    materialIcon: { name: type === "plain-text" ? "pencil" : "lock-outline" },
    prompt: { type, keyboardType, defaultValue, placeholder: type === "plain-text" ? "File name" : "Password" }
  }).then(answer => alerts.normal(JSON.stringify({ ...answer })))
