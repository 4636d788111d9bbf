import { spawnSync } from 'node:child_process'

/** Builds the app for browsers into a folder: one apart from the tests' own, which may run beside this. */
export function bauen(ordner: string, cwd = '.'): void {
  const befehl = ['expo', 'export', '-p', 'web', '--output-dir', ordner]
  const expo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' }
  console.log('Building the app …')
  const { status } = spawnSync('npx', befehl, { cwd, env: { ...process.env, ...expo }, stdio: 'pipe' })
  if (status !== 0) throw new Error(`The app does not build: npx ${befehl.join(' ')}`)
}
