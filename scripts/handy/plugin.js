const { mkdirSync, readFileSync, writeFileSync } = require('node:fs')
const {
  CodeGenerator,
  WarningAggregator,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withProjectBuildGradle,
} = require('expo/config-plugins')

/** So long a call rings. */
const KLINGELT_S = 45

/** What an Android build needs beyond what the packages set up by themselves. */
module.exports = (config) =>
  [eigeneDateien, ersterAufruf, spaetesTeilen, neuesteSchnittstellen, nurHandys].reduce(
    (bisher, tun) => tun(bisher),
    config,
  )

/** Started again after Android had ended the app, it would open what first opened it: a link, a shared photo. */
const ersterAufruf = (config) =>
  withMainActivity(config, (datei) => {
    dazu(datei, 'erster-aufruf', /super\.onCreate\(null\)/, 0, [
      '    if (savedInstanceState != null) intent = android.content.Intent(this, MainActivity::class.java)',
    ])
    return datei
  })

/**
 * Shared into an app that Android has ended but still lists, the intent comes before anything of ours hears it, even where
 * a notification has started React Native meanwhile. There the package finds it as it begins. A link is looked for in the
 * activity's own intent, which `ersterAufruf` has emptied.
 */
const spaetesTeilen = (config) =>
  withMainActivity(config, (datei) => {
    dazu(datei, 'spaetes-teilen', /super\.onCreate\(null\)/, 2, [
      '',
      '  override fun onNewIntent(intent: android.content.Intent) {',
      '    val technik = (application as com.facebook.react.ReactApplication).reactHost?.currentReactContext',
      '    val hoert = technik != null && window.decorView.isAttachedToWindow',
      '    if (!hoert && intent.type == null) setIntent(intent)',
      '    if (!hoert && intent.type != null) {',
      '      expo.modules.shareintent.ExpoShareIntentSingleton.intent = intent',
      '      expo.modules.shareintent.ExpoShareIntentSingleton.isPending = true',
      '    }',
      '    super.onNewIntent(intent)',
      '  }',
    ])
    return datei
  })

/** The package of the running call's notification names an older Android, against which today's libraries don't build. */
const neuesteSchnittstellen = (config) =>
  withProjectBuildGradle(config, (datei) => {
    dazu(datei, 'schnittstellen', /apply plugin: "com\.facebook\.react\.rootproject"/, 1, [
      'subprojects { teil ->',
      "  if (teil.name == 'react-native-notify-kit') {",
      "    teil.plugins.withId('com.android.library') {",
      "      teil.extensions.getByName('androidComponents').finalizeDsl { it.compileSdk = rootProject.ext.compileSdkVersion }",
      '    }',
      '  }',
      '}',
    ])
    return datei
  })

/** Once, however often the project is made, and never unseen: without its anchor it fails. */
function dazu({ modResults }, tag, anchor, offset, zeilen) {
  const wie = { src: modResults.contents, newSrc: zeilen.join('\n'), tag, anchor, offset, comment: '//' }
  modResults.contents = CodeGenerator.mergeContents(wie).contents
}

/** No phone has the other two kinds of processor; a build for an emulator names its own. */
const nurHandys = (config) =>
  withGradleProperties(config, (datei) => {
    const eine = datei.modResults.find(({ key }) => key === 'reactNativeArchitectures')
    eine.value = 'armeabi-v7a,arm64-v8a'
    return datei
  })

const eigeneDateien = (config) =>
  withDangerousMod(config, [
    'android',
    (datei) => {
      fehlendesSagen(config)
      const { projectRoot, platformProjectRoot } = datei.modRequest
      const haupt = `${platformProjectRoot}/app/src/main`
      const code = `${haupt}/java/${config.android.package.replaceAll('.', '/')}`
      mkdirSync(`${haupt}/res/raw`, { recursive: true })
      mkdirSync(code, { recursive: true })
      const kurz = readFileSync(`${projectRoot}/assets/toene/klingeln.wav`)
      writeFileSync(`${haupt}/res/raw/klingeln.wav`, wiederholt(kurz, KLINGELT_S))
      writeFileSync(`${code}/Anrufpaket.kt`, anrufpaket(config.android.package))
      return datei
    },
  ])

function fehlendesSagen({ android, extra }) {
  const fehlt = (was, folge) => WarningAggregator.addWarningAndroid(was, `missing, so ${folge}`)
  if (!android.googleServicesFile) fehlt('GOOGLE_DIENSTE', 'no notification reaches this build')
  if (!extra.pushProjekt) fehlt('PUSH_PROJEKT', 'no notification reaches this build')
  if (!android.intentFilters?.length) fehlt('API_URL', "the website's links stay in the browser")
}

/** A notification plays its sound once, so the sound lasts as long as the ringing. */
function wiederholt(wav, sekunden) {
  const KOPF = 44
  const kopf = Buffer.from(wav.subarray(0, KOPF))
  const ton = wav.subarray(KOPF)
  const mal = Math.ceil((sekunden * kopf.readUInt32LE(28)) / ton.length)
  kopf.writeUInt32LE(KOPF - 8 + mal * ton.length, 4)
  kopf.writeUInt32LE(mal * ton.length, 40)
  return Buffer.concat([kopf, ...Array(mal).fill(ton)])
}

/** The call engine's own package makes the engine with each start of the app; this one when a call first needs it. */
const anrufpaket = (name) => `package ${name}

import com.facebook.react.BaseReactPackage
import com.facebook.react.bridge.NativeModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.module.model.ReactModuleInfo
import com.facebook.react.module.model.ReactModuleInfoProvider
import com.facebook.react.uimanager.ViewManager
import com.oney.WebRTCModule.RTCVideoViewManager
import com.oney.WebRTCModule.WebRTCModule

private const val TECHNIK = "WebRTCModule"

class Anrufpaket : BaseReactPackage() {
  override fun getModule(name: String, reactContext: ReactApplicationContext): NativeModule? =
    if (name == TECHNIK) WebRTCModule(reactContext) else null

  override fun getReactModuleInfoProvider(): ReactModuleInfoProvider = ReactModuleInfoProvider {
    mapOf(TECHNIK to ReactModuleInfo(TECHNIK, WebRTCModule::class.java.name, false, false, false, false))
  }

  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<*, *>> =
    listOf(RTCVideoViewManager())
}
`
