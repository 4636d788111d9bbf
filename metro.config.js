const { getDefaultConfig } = require('expo/metro-config')

// Whatever bundles the app, a phone's build too, begins here.
require('./scripts/machen')()

module.exports = getDefaultConfig(__dirname)
