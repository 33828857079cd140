/*
 * Provides the frame that the login and registration screens fill with their own content. It holds
 * no state; whatever varies arrives as props. The headline, the fields and `below` scroll
 * together, while `bar` lies outside the scroll view and stays in place.
 */
import type { ReactNode } from "react"
import { View } from "react-native"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { Form, FormSection } from "@/ui/controls/form"
import type { TouchableProps } from "@/ui/controls/touchable"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { KeyboardBar, KeyboardScrollView } from "@/ui/keyboard"
import { Text } from "@/ui/text"

/** A plain button whose text is aligned with the screen's left margin. */
export function SideButton({ text, ...props }: TouchableProps & { text: string }) {
  // The props are spread last, so a `className` among them would replace the classes given here
  // instead of adding to them.
  return (
    <Button variant="plain" size="small" className="-ml-4 self-start" {...props}>
      <Text className="text-left">{text}</Text>
    </Button>
  )
}

/** The layout shared by login and registration: a headline, the fields and a button bar above the keyboard. */
export function SignInForm({
  title,
  subtitle,
  fields,
  below,
  bar
}: {
  title: string
  subtitle: string
  fields: ReactNode
  /**
   * Comes directly after the fields and scrolls with them. Null leaves it out, as registration
   * does while the password is empty.
   */
  below: ReactNode
  bar: ReactNode
}) {
  return (
    <View className="flex-1 bg-background">
      <LargeTitleHeader backVisible materialPreset="inline" title="" />
      <Container>
        <KeyboardScrollView contentContainerClassName="gap-6 px-4 pb-6">
          <View className="gap-1">
            <Text variant="title1" className="font-semibold" role="heading">
              {title}
            </Text>
            <Text className="text-muted-foreground">{subtitle}</Text>
          </View>
          <Form>
            <FormSection>{fields}</FormSection>
          </Form>
          {below}
        </KeyboardScrollView>
      </Container>
      <KeyboardBar>{bar}</KeyboardBar>
    </View>
  )
}
