export { TabStack as default } from "@/ui/tabStack"
