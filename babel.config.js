module.exports = (api) => {
  const imBrowser = api.caller((wer) => wer?.platform === 'web')
  return {
    presets: ['babel-preset-expo'],
    // A bundle gets the compiler from the app's settings; the tests draw what members see. Node's loader for tests
    // can't follow an import that comes later.
    plugins: api.env('test')
      ? ['babel-plugin-react-compiler', '@babel/plugin-transform-dynamic-import']
      : imBrowser
        ? ['./scripts/einzeln']
        : [],
  }
}
