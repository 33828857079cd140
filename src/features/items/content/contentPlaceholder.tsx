import { errorText } from "@/core/prompts/errorText"
import { ListEmpty } from "@/ui/lists/listEmpty"

interface ContentPlaceholderProps {
  /** Why the document could not be loaded. */
  error: Error | null
  /** Why it cannot be shown although it was loaded. */
  unreadable?: string
}

/** Stands in for a document: a spinner while it loads, or the reason why it cannot be shown. */
export const ContentPlaceholder = ({ error, unreadable }: ContentPlaceholderProps) => (
  <ListEmpty
    queryStatus={error || unreadable ? "error" : "pending"}
    texts={{ error: error ? errorText(error) : unreadable }}
    icons={{ error: { name: "file-alert-outline" } }}
  />
)
