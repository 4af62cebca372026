module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    env: {
      test: {
        // The language as a phone's engine takes it: Node.js is slower with its older forms.
        presets: [['babel-preset-expo', { unstable_transformProfile: 'hermes-stable' }]],
        // Jest reads at once what the app reads on demand.
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  }
}
