import { spawn } from 'node:child_process'

/** Builds the app for browsers into a folder: one apart from the tests' own, which may run beside this. */
export async function bauen(ordner: string, cwd = '.'): Promise<void> {
  const befehl = ['expo', 'export', '-p', 'web', '--output-dir', ordner]
  const expo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' }
  console.log(`Building ${cwd === '.' ? 'the app' : cwd} …`)
  const lauf = spawn('npx', befehl, { cwd, env: { ...process.env, ...expo }, stdio: 'ignore' })
  const status = await new Promise((fertig) => lauf.once('close', fertig))
  if (status !== 0) throw new Error(`The app does not build: npx ${befehl.join(' ')}`)
}
