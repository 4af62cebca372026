module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    env: {
      test: {
        // Modern syntax, as for phones. Older syntax makes the tests slower.
        presets: [['babel-preset-expo', { unstable_transformProfile: 'hermes-stable' }]],
        // Jest doesn't support dynamic imports.
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  }
}
