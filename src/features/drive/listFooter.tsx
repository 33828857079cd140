export { ListFooter } from "@/ui/listFooter"
