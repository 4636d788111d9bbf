const { getDefaultConfig } = require('expo/metro-config')
const ersteSkripte = require('./scripts/ersteSkripte')
const kurzeNamen = require('./scripts/kurzeNamen')

// Whatever bundles the app, a phone's build too, begins here.
require('./scripts/machen')()

const config = getDefaultConfig(__dirname)
// What reads codes where a browser can't.
config.resolver.assetExts.push('wasm')

/** Parts that nobody uses, but that would bring the long lists of react-native-web into a browser's first script. */
const UNGENUTZT = /^\.\/components\/Animated(Flat|Section)List$/
config.resolver.resolveRequest = (ort, name, platform) =>
  platform === 'web' && UNGENUTZT.test(name) ? { type: 'empty' } : ort.resolveRequest(ort, name, platform)

// A module runs when it is first used: much of a start's script is for what comes after its first picture.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

// What `ersteSeite.ts` asks for.
const STARTS = [['/(auth)/handy.tsx'], ['/(tabs)/_layout.tsx', '/(tabs)/matches.tsx']]
config.serializer.customSerializer = ersteSkripte(kurzeNamen(config.serializer.customSerializer), STARTS)

module.exports = config
