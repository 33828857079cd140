export { NoteScreen as default } from "@/features/notes/note/noteScreen"
