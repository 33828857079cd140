import { Component, type ReactNode } from "react"
import { act, fireEvent, render, screen } from "@testing-library/react-native"
import { ExpoRoot } from "expo-router"
import { getMockContext } from "expo-router/build/testing-library/mock-config"
import { eventBus } from "@/core/eventBus"
import { queryClient } from "@/core/query/queryClient"

const routeFiles = getMockContext("./src/app")
const TIMEOUT_MS = 60_000
const TOUCH = { nativeEvent: { pageX: 100, pageY: 100 }, stopPropagation() {} }

/** The route files that are screens, without their extension. */
export const SCREEN_FILES = routeFiles
  .keys()
  .map(file => file.replace(/^\.\/|\.tsx?$/g, ""))
  .filter(file => !/_layout$|^\+native-intent$/.test(file))

interface HostNode {
  type: unknown
  props: Record<string, unknown>
  children: (HostNode | string)[]
}

/**
 * Starts the app at an address and waits for each text in turn, pressing all but the last. Returns everything that went
 * wrong.
 */
export async function problemsAt(address: string, texts: string[]): Promise<string[]> {
  const problems = new Set<string>()
  const notices = eventBus.subscribe("notice", ({ kind, text }) => {
    if (kind !== "toast") problems.add(`Error notice: ${text}`)
  })
  render(
    <Boundary onError={error => problems.add(`Exception: ${error.stack?.split("\n", 4).join("\n")}`)}>
      <ExpoRoot context={routeFiles} location={address} />
    </Boundary>
  )
  for (const [index, text] of texts.entries()) {
    const node = await settleWith(text, problems)
    if (node && index < texts.length - 1) await act(async () => fireEvent.press(node as never, TOUCH))
  }
  notices.remove()
  return [...problems]
}

const laidOut = new WeakSet<HostNode>()

/** Lets the app work until it shows the text and has nothing left to load or lay out. Returns the node with the text. */
async function settleWith(expected: string, problems: Set<string>): Promise<HostNode | undefined> {
  const deadline = Date.now() + TIMEOUT_MS
  let idleRounds = 0
  while (problems.size === 0) {
    await act(() => new Promise(resolve => setTimeout(resolve, 20)))
    const root = screen.UNSAFE_root as HostNode
    const nodes = hostNodes(root)
    for (const text of bareStrings(root)) problems.add(`Text outside <Text>: "${text}"`)
    // React has logged the exception.
    if (screen.queryByTestId("screen.failed")) problems.add("A part of the app could not be rendered.")

    const found = nodes.findLast(node => textsOf(node).some(text => text.includes(expected)))
    const fresh = nodes.filter(node => node.props.onLayout && !laidOut.has(node))
    idleRounds = found && fresh.length === 0 && queryClient.isFetching() === 0 ? idleRounds + 1 : 0
    // Wait for several idle rounds, because the data of one query often mounts the component that starts the next.
    if (idleRounds === 3) return found
    if (Date.now() > deadline) {
      problems.add(`The screen did not settle with "${expected}": ${[...new Set(nodes.flatMap(textsOf))].join(" | ")}`)
    }
    await act(async () => fresh.forEach(layOut))
  }
}

class Boundary extends Component<{ onError: (error: Error) => void; children: ReactNode }> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: Error) {
    this.props.onError(error)
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}

const hostNodes = (node: HostNode | string): HostNode[] =>
  typeof node === "string"
    ? []
    : [...(typeof node.type === "string" ? [node] : []), ...node.children.flatMap(hostNodes)]

const textsOf = ({ type, children, props }: HostNode): string[] =>
  [
    type,
    ...children,
    props.value,
    props.defaultValue,
    props.testID,
    props["aria-label"],
    props.accessibilityLabel
  ].filter(text => typeof text === "string")

/** A phone throws on a string whose nearest native ancestor is not a text. A browser just shows it. */
function bareStrings(node: HostNode | string, host = ""): string[] {
  if (typeof node === "string") return node === "" || /^Text(Input)?$/.test(host) ? [] : [node]
  return node.children.flatMap(child => bareStrings(child, typeof node.type === "string" ? node.type : host))
}

/** Simulates a layout event for a node, because lists render no rows until they know their size. */
function layOut(node: HostNode): void {
  const { type, props } = node
  laidOut.add(node)
  const layout = { x: 0, y: 0, width: 390, height: type === "RCTScrollView" ? 844 : 100 }
  ;(props.onLayout as (event: object) => void)({ nativeEvent: { layout }, persist() {} })
}
