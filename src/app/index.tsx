export { StartPage as default } from "@/shell/startPage"
