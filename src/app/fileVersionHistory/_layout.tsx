export { AuthedStack as default } from "@/ui/authedStack"
