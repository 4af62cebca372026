module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Jest reads at once what the app reads on demand.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
