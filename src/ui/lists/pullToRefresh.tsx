import { cloneElement, type ReactElement } from "react"
import type { RefreshControlProps } from "react-native"

type Props = { control?: ReactElement<RefreshControlProps>; children: ReactElement<{ refreshControl?: ReactElement }> }

/** Adds pull-to-refresh to a list. On phones the list renders the refresh control itself. */
export function PullToRefresh({ control, children }: Props) {
  return control ? cloneElement(children, { refreshControl: control }) : children
}
