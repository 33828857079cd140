export { RouteStack as default } from "@/shell/routeStack"
