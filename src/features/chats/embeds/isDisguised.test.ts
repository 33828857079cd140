/*
 * Runs link detection and the host check together, as the embeds do.
 */
import { cases } from "../../../../tests/cases"
import { getMessageLinkType } from "../links"
import { isDisguised } from "./isDisguised"

// In the last case the part before "@" is user information, so the host is example.test. The plain
// example.test page passes because its type has no host list.
cases(
  "a foreign link that only contains a trusted host does not pass for one of that host",
  (link: string) => isDisguised(link, getMessageLinkType(link)),
  [
    ["https://www.video.orvex.test/watch?v=RiverWalk01", false],
    ["https://vid.orvex.test/RiverWalk01", false],
    ["https://app.orvex.test/#/f/x", false],
    ["https://example.test/page", false],
    ["https://example.test/video.orvex.test/watch?v=RiverWalk01", true],
    ["https://example.test/?https://app.orvex.test/#/f/x", true],
    ["https://app.orvex.test@example.test/app.orvex.test/#/f/x", true]
  ]
)
