import { cloneElement, type ReactElement } from "react"
import type { RefreshControlProps } from "react-native"

type Props = { control?: ReactElement<RefreshControlProps>; children: ReactElement<{ refreshControl?: ReactElement }> }

/** Phones: the list itself draws the control. */
export function PullToRefresh({ control, children }: Props) {
  return control ? cloneElement(children, { refreshControl: control }) : children
}
