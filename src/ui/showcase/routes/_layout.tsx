import { QueryClientProvider } from "@tanstack/react-query"
import { queryClient } from "@/core/query/queryClient"
import { FullScreenLoadingModal } from "../../overlays/fullScreenLoadingModal"
import { Notices } from "../../overlays/notices"
import { AlertPrompt, InputPrompt } from "../../overlays/prompts"
import { RootFrame } from "../../rootFrame"
import { BASE_SCREEN, Stack } from "../../stack"

/** Every piece of the kit in every state. ROUTES_FOLDER=src/ui/showcase/routes builds it in place of the app. */
export default function Layout() {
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
