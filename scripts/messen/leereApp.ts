/*
 * Writes the sources of a one-screen Expo app to disk and hands their folder to `bauen` for a web
 * build. The sources are strings keyed by their path, so one loop makes folders and files alike.
 * The folder is cleared first, then filled, then built, and the caller gets the path below it.
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { bauen } from '../bauen'

/**
 * Two levels down, as the Metro config in `DATEIEN` reaches `node_modules` by `../../`: another
 * depth here needs another path there.
 */
const ORDNER = 'dist/leer'

const DATEIEN = {
  'package.json': JSON.stringify({ name: 'leer', main: 'expo-router/entry', dependencies: { expo: '*' } }),
  'app.json': JSON.stringify({
    expo: {
      name: 'Leer',
      slug: 'leer',
      scheme: 'leer',
      web: { bundler: 'metro', output: 'single' },
      plugins: [['expo-router', { asyncRoutes: { web: true, default: false } }]],
      experiments: { reactCompiler: true },
    },
  }),
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname)
    config.watchFolders = [require('node:path').resolve(__dirname, '../../node_modules')]
    module.exports = config`,
  // It sends none of its own.
  'public/_headers': '/*\n',
  'src/app/_layout.tsx': `
    import { Stack } from 'expo-router'
    export default () => <Stack screenOptions={{ headerShown: false }} />`,
  'src/app/index.tsx': `
    import { Text } from 'react-native'
    export default () => <Text>Leer</Text>`,
}

/** As little as an app on the same framework can be: what it costs, nobody can save. Answers where it was built. */
export async function leereAppBauen(): Promise<string> {
  rmSync(ORDNER, { recursive: true, force: true })
  for (const [name, inhalt] of Object.entries(DATEIEN)) {
    const datei = join(ORDNER, name)
    mkdirSync(dirname(datei), { recursive: true })
    writeFileSync(datei, inhalt)
  }
  await bauen('web', ORDNER)
  return `${ORDNER}/web`
}
