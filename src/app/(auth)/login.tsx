export { Login as default } from "@/shell/signIn/login"
