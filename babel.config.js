module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === "web")
  return {
    presets: [["babel-preset-expo", isWeb ? { worklets: false, reanimated: false } : {}]],
    // Phones need each worklet a second time as a string for their UI thread. In a browser that is dead weight.
    plugins: isWeb ? [["react-native-worklets/plugin", { omitNativeOnlyData: true }]] : []
  }
}
