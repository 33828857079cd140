export { HistoryScreen as default } from "@/features/notes/history/historyScreen"
