import { Component, type ReactElement, type ReactNode, useEffect } from "react"
import { View } from "react-native"
import { dropQueries, UsedQueries } from "@/core/query/usedQueries"
import { translateMemoized } from "@/core/text/i18n"
import { splash } from "@/device/splash"
import { Button } from "./controls/button"
import { LargeTitleHeader } from "./headers/largeTitleHeader"
import { Icon } from "./icon"
import { Text } from "./text"
import { useColorScheme } from "./useColorScheme"

interface ErrorBoundaryProps {
  children: ReactNode
  /** Shown above the message. */
  header?: ReactNode
}

/** Shows a message in place of content that throws while rendering, so that the rest of the app stays usable. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override state = { hasFailed: false }
  private readonly usedQueries = new Set<string>()

  override render() {
    const { children, header } = this.props
    return (
      <UsedQueries value={this.usedQueries}>
        {this.state.hasFailed ? <Failure header={header} onRetry={this.retry} /> : children}
      </UsedQueries>
    )
  }

  private readonly retry = async () => {
    // The most likely cause is cached data, with which the content would fail again.
    await dropQueries(this.usedQueries)
    this.setState({ hasFailed: false })
  }
}

/** The `screenLayout` of every navigator. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary header={<LargeTitleHeader title="" materialPreset="inline" />}>{children}</ErrorBoundary>
)

function Failure({ header, onRetry }: { header: ReactNode; onRetry: () => Promise<void> }) {
  const { colors } = useColorScheme()
  // The app may have failed before its first frame, while the system's splash screen still covers it.
  useEffect(() => splash.hide(), [])
  return (
    <View testID="screen.failed" className="flex-1 bg-background">
      {header}
      <View className="flex-1 items-center justify-center gap-4 p-6">
        <Icon name="alert-circle-outline" size={96} color={colors.grey3} />
        <Text variant="subhead" className="text-center text-muted-foreground">
          {translateMemoized("errors.screenFailed")}
        </Text>
        <Button variant="plain" onPress={() => void onRetry()}>
          <Text>{translateMemoized("errors.tryAgain")}</Text>
        </Button>
      </View>
    </View>
  )
}
