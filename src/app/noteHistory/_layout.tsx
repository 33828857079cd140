export { AuthedStack as default } from "@/shell/authedStack"
