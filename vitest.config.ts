import { defineConfig } from "vitest/config"

const folder = (path: string): string => new URL(path, import.meta.url).pathname

export default defineConfig({
  resolve: {
    alias: [
      // What a phone or browser offers, in small: unit tests run in Node.
      {
        find: /^@\/device\/(appState|audioEngine|background|biometrics|browser|clipboard|database|downloads|files|image|kv|locale|media|network|pickers|power|random|share|videoFrame)$/,
        replacement: `${folder("./tests/standIns")}/$1.ts`
      },
      { find: "@/device/worker/workerHost", replacement: folder("./tests/standIns/workerHost.ts") },
      { find: "expo-router", replacement: folder("./tests/standIns/router.ts") },
      // The same functions as Node's own.
      { find: "react-native-quick-crypto", replacement: "node:crypto" },
      { find: "@", replacement: folder("./src") }
    ]
  },
  test: {
    include: ["src/**/*.test.ts", "localcloud/**/*.test.ts", "scripts/**/*.test.ts"],
    // On a busy machine everything takes a multiple of its time, and still ends.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 15_000 } }
  }
})
