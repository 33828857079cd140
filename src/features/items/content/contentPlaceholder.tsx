import { ListEmpty } from "@/ui/lists/listEmpty"

/** Stands in for a document: a spinner while it loads, or the reason why it cannot be shown. */
export const ContentPlaceholder = ({ failure }: { failure?: string }) => (
  <ListEmpty
    queryStatus={failure === undefined ? "pending" : "error"}
    texts={{ error: failure }}
    icons={{ error: { name: "file-alert-outline" } }}
  />
)
