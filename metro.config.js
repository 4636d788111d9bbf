const { getDefaultConfig } = require('expo/metro-config')
const ersteSkripte = require('./scripts/ersteSkripte')
const kurzeNamen = require('./scripts/kurzeNamen')
// What `ersteSeite.ts` asks for.
const STARTS = require('./scripts/starts')
const weiterreichen = require('./scripts/weiterreichen')

// Whatever bundles the app, a phone's build too, begins here.
require('./scripts/machen')()

const config = getDefaultConfig(__dirname)
// What reads codes where a browser can't.
config.resolver.assetExts.push('wasm')

/** Parts that nobody uses, but that would bring the long lists of react-native-web into a browser's first script. */
const UNGENUTZT = /^\.\/components\/Animated(Flat|Section)List$/
/** What the router shows while a screen's code is on its way: nothing. Ours shows that something comes. */
const KOMMT = './views/SuspenseFallback'
config.resolver.resolveRequest = (ort, name, platform) => {
  if (platform === 'web' && UNGENUTZT.test(name)) return { type: 'empty' }
  if (platform === 'web' && name === KOMMT)
    return { type: 'sourceFile', filePath: `${__dirname}/src/start/SeiteKommt.tsx` }
  return ort.resolveRequest(ort, name, platform)
}

// A module runs when it is first used: much of a start's script is for what comes after its first picture.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

config.serializer.customSerializer = ersteSkripte(kurzeNamen(config.serializer.customSerializer), STARTS)

config.server.enhanceMiddleware = (seiten) => (anfrage, antwort, weiter) =>
  weiterreichen(anfrage, antwort) || seiten(anfrage, antwort, weiter)

module.exports = config
