export { AuthLayout as default } from "@/shell/authLayout"
