/*
 * Mounts the frame around the showcase pages: the query client outermost, then RootFrame with the
 * router's Stack as its screens. The loader, both prompts and the notices are mounted here once
 * beside that Stack, which is why the pages can call alertPrompt, withLoader or alerts without
 * rendering an overlay of their own.
 */
import { QueryClientProvider } from "@tanstack/react-query"
import { queryClient } from "@/core/query/queryClient"
import { FullScreenLoadingModal } from "../../overlays/fullScreenLoadingModal"
import { Notices } from "../../overlays/notices"
import { AlertPrompt, InputPrompt } from "../../overlays/prompts"
import { RootFrame } from "../../rootFrame"
import { BASE_SCREEN, Stack } from "../../stack"

/**
 * A showcase of every UI component in every state. ROUTES_FOLDER=src/ui/showcase/routes builds it instead of the app.
 */
export default function Layout() {
  // The showcase has nothing for the gallery and cover slots, so both are given null.
  return (
    <QueryClientProvider client={queryClient}>
      <RootFrame
        screens={<Stack screenOptions={BASE_SCREEN} />}
        gallery={null}
        loader={<FullScreenLoadingModal />}
        cover={null}
        prompts={
          <>
            <InputPrompt />
            <AlertPrompt />
          </>
        }
        banner={<Notices />}
      />
    </QueryClientProvider>
  )
}
