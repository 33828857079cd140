export { ShareIntent as default } from "@/features/items/shareIntent/shareIntent"
