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

/**
 * Parts that no screen of ours uses, but that would come in a browser's first script: the long lists of
 * react-native-web, and the router's own tab bar, tool bars, previews and list of all screens.
 */
const UNGENUTZT = [
  /^\.\/components\/Animated(Flat|Section)List$/,
  /^\.\/views\/BottomTabBar$/,
  /^\.\/(stack-utils\/toolbar\/StackToolbar|toolbar)$/,
  /^\.\/preview\/HrefPreview$/,
  /^\.\/views\/Sitemap$/,
]
const STATT = {
  // While a screen's code is on its way the router shows nothing. Ours shows that something comes.
  './views/SuspenseFallback': 'SeiteKommt.tsx',
  // Around each screen the router lays boxes and animations for headers of its own, which we don't have.
  '../views/NativeStackView': 'Stapelschirme.tsx',
  './views/NativeStackView': 'Stapelschirme.tsx',
  '../views/BottomTabView': 'Reiterschirme.tsx',
  './views/BottomTabView': 'Reiterschirme.tsx',
  // A gradient would be drawn twice: once to be measured, once more to be turned.
  './NativeLinearGradient': 'Verlaufsbild.tsx',
  // No screen changes the page's head: the router only needs its `HelmetProvider`.
  '../../vendor/react-helmet-async/lib': 'ohneKopf.ts',
  // Of a phone's own screens it only sets `featureFlags`.
  'react-native-screens': 'ohneBildschirme.ts',
  // `LocaleProvider`, `useLocaleContext` and `getLocaleDirection` add two layers to each text, for what runs leftwards.
  '../../modules/useLocale': 'ohneLaufrichtung.tsx',
}
/** What a browser's script has asked for so far. */
const gefragt = new Set()
config.resolver.resolveRequest = (ort, name, platform) => {
  if (platform === 'web') gefragt.add(name)
  if (platform === 'web' && UNGENUTZT.some((teil) => teil.test(name))) return { type: 'empty' }
  if (platform === 'web' && STATT[name])
    return { type: 'sourceFile', filePath: `${__dirname}/src/start/statt/${STATT[name]}` }
  return ort.resolveRequest(ort, name, platform)
}

// A module runs when it is first used: much of a start's script is for what comes after its first picture.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

/** A package that has renamed a file would bring its own again, and nothing else would tell. */
function ersatzPruefen() {
  const fehlt = [
    ...UNGENUTZT.filter((teil) => !gefragt.values().some((name) => teil.test(name))),
    ...Object.keys(STATT).filter((name) => !gefragt.has(name)),
  ]
  if (gefragt.size && fehlt.length) throw new Error(`Nothing asks for this any more: ${fehlt.join(', ')}`)
}

const skripte = ersteSkripte(kurzeNamen(config.serializer.customSerializer), STARTS)
config.serializer.customSerializer = (...alles) => {
  // A development server bundles only what is looked at.
  if (!alles[3].dev) ersatzPruefen()
  return skripte(...alles)
}

config.server.enhanceMiddleware = (seiten) => (anfrage, antwort, weiter) =>
  weiterreichen(anfrage, antwort) || seiten(anfrage, antwort, weiter)

module.exports = config
