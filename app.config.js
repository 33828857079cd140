/** The kit's test page is an app of its own: the same code with another folder of routes. */
module.exports = ({ config }) => {
  const root = process.env.ROUTES_FOLDER
  const plugins = config.plugins.map(plugin =>
    root && plugin[0] === "expo-router" ? ["expo-router", { ...plugin[1], root }] : plugin
  )
  return { ...config, plugins }
}
