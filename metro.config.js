const { getDefaultConfig } = require('expo/metro-config')

// Whatever bundles the app, a phone's build too, begins here.
require('./scripts/machen')()

const config = getDefaultConfig(__dirname)
// What reads codes where a browser can't.
config.resolver.assetExts.push('wasm')

module.exports = config
