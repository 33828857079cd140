/*
 * Lays out a sign-up form to show text fields, sections, a footnote and the bar at the keyboard.
 * The fields are uncontrolled: what is typed stays inside them and the page keeps none of it. The
 * one piece of state decides whether the password is readable.
 */
import { useState } from "react"
import { View } from "react-native"
import { Button } from "../../controls/button"
import { Form, FormItem, FormSection } from "../../controls/form"
import { TextField } from "../../controls/textField"
import { Icon } from "../../icon"
import { KeyboardBar, KeyboardScrollView } from "../../keyboard"
import { Text } from "../../text"

export default function Forms() {
  // Feeds both secureTextEntry and the icon of the button inside the password field, so the two
  // change in the same render. It starts as true: the text is masked and the icon is the open eye;
  // a press flips both.
  const [hidden, setHidden] = useState(true)
  // The bar is a sibling after the scroll view, not part of its content, so it does not scroll
  // away with the fields. The second section holds the unusual cases: a default value written from
  // right to left, and a multiline field that has no label and starts at one line.
  return (
    <View className="flex-1 bg-background">
      <KeyboardScrollView className="flex-1" contentContainerClassName="gap-6 px-4 py-safe-offset-6">
        <Text variant="title1" className="font-semibold">
          Create your free account
        </Text>
        <Form>
          <FormSection>
            <FormItem>
              <TextField
                label="Email address"
                placeholder="Enter your email address"
                keyboardType="email-address"
                returnKeyType="next"
              />
            </FormItem>
            <FormItem>
              <TextField
                label="Password"
                placeholder="Enter your password"
                secureTextEntry={hidden}
                returnKeyType="done"
                rightView={
                  <Button variant="plain" size="icon" aria-label="Show" onPress={() => setHidden(!hidden)}>
                    <Icon name={hidden ? "eye-outline" : "eye-off-outline"} />
                  </Button>
                }
              />
            </FormItem>
          </FormSection>
          <FormSection
            materialIconProps={{ name: "account-outline" }}
            footnote="Others find you by this name. It can be changed at any time."
          >
            <FormItem>
              <TextField label="Name" defaultValue="אבגדה וזחטי" />
            </FormItem>
            <FormItem>
              <TextField placeholder="Without a label" multiline numberOfLines={1} />
            </FormItem>
          </FormSection>
        </Form>
      </KeyboardScrollView>
      <KeyboardBar>
        <Button variant="plain" size="small">
          <Text>Sign up for free</Text>
        </Button>
        <Button size="small">
          <Text>Log in</Text>
        </Button>
      </KeyboardBar>
    </View>
  )
}
