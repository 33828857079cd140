import { defineConfig } from "vitest/config"

const folder = (path: string): string => new URL(path, import.meta.url).pathname

export default defineConfig({
  resolve: {
    alias: [
      // Unit tests run in Node, so the device APIs are replaced with small stand-ins.
      {
        find: /^@\/device\/(appState|audioEngine|background|biometrics|browser|clipboard|database|downloads|files|image|imageCache|kv|locale|media|network|pickers|power|random|share|videoFrame)$/,
        replacement: `${folder("./tests/standIns")}/$1.ts`
      },
      { find: "@/device/worker/workerHost", replacement: folder("./tests/standIns/workerHost.ts") },
      { find: "expo-router", replacement: folder("./tests/standIns/router.ts") },
      // react-native-quick-crypto has the same API as Node's crypto module.
      { find: "react-native-quick-crypto", replacement: "node:crypto" },
      { find: "@", replacement: folder("./src") }
    ]
  },
  test: {
    include: ["src/**/*.test.ts", "localcloud/**/*.test.ts", "scripts/**/*.test.ts"],
    // The timeouts are generous, because tests take several times longer on a busy machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 15_000 } }
  }
})
