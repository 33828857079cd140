// Jest only renders the screens in their phone form, which needs React Native's own presets. All else runs in Vitest.
const project = platform => {
  const preset = require(`jest-expo/${platform}/jest-preset`)
  return {
    preset: `jest-expo/${platform}`,
    roots: ["<rootDir>/tests/phones/screens"],
    testMatch: ["**/*.test.tsx"],
    cacheDirectory: "<rootDir>/.cache/jest",
    transform: {
      "\\.m?[jt]sx?$": [
        "babel-jest",
        {
          configFile: false,
          presets: ["expo/internal/babel-preset"],
          plugins: ["@babel/plugin-transform-dynamic-import"],
          caller: { name: "metro", platform }
        }
      ]
    },
    resolver: "react-native-worklets/jest/resolver",
    moduleNameMapper: {
      // Use the bottom sheet package's sources, as Metro does, because its CommonJS build has broken worklets.
      "^@gorhom/bottom-sheet$": "@gorhom/bottom-sheet/src",
      "\\.(css|page\\.html)$": "<rootDir>/tests/phones/screens/empty.ts"
    },
    // These packages are published as ES modules only, or contain worklets.
    transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern =>
      pattern.replace(".pnpm|", ".pnpm|@gorhom|@noble|@rn-primitives|uniwind|sonner-native|mime|culori|node-diff3|")
    ),
    setupFilesAfterEnv: ["<rootDir>/tests/phones/screens/setup.ts"]
  }
}

module.exports = {
  projects: ["android", "ios"].map(project),
  testTimeout: 240_000,
  // The app leaves its timers running, as it would on a phone.
  forceExit: true
}
