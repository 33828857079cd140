/*
 * Reads the PDF's bytes and passes them to an HTML page in `Page`, rendering nothing until they
 * arrive. A failed read or load, or any message other than "password", becomes "damaged".
 */
import { useEffect, useEffectEvent, useState } from "react"
import source from "../../assets/pages/pdf.page.html"
import { files } from "./files"
import { Page } from "./pages/page"
import type { PDFProps } from "./pdf"

export function PDF({ path, title, onError, style }: PDFProps) {
  const [data, setData] = useState<{ bytes: Uint8Array }>()
  // An effect event calls the latest `onError` without making it a dependency that would trigger
  // another read.
  const fail = useEffectEvent(() => onError("damaged"))

  useEffect(() => {
    files.read(path).then(bytes => setData({ bytes }), fail)
  }, [path])

  return data ? (
    <Page
      key={path}
      source={source}
      title={title}
      data={data}
      onMessage={reason => onError(reason === "password" ? "password" : "damaged")}
      onLoadError={() => onError("damaged")}
      style={style}
    />
  ) : null
}
