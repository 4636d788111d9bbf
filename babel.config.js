module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // A bundle gets it from the app's settings; the tests draw what members see.
  plugins: api.env('test') ? ['babel-plugin-react-compiler'] : [],
})
