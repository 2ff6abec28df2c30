module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest runs everything as CommonJS, where the bundler splits the app.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
