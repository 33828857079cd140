export { Index as default } from "@/shell/signIn/welcome"
