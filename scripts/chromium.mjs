import { spawnSync } from 'node:child_process'

/** The one without windows first: it starts in half the time. */
const NAMEN = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
]

const finden = () =>
  process.env.CHROMIUM ||
  NAMEN.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean)

/** The path of a Chromium; as root on Debian it is installed when there is none. */
export function chromiumFinden() {
  const da = finden()
  if (da) return da
  if (process.getuid?.() === 0) {
    console.log('Installing Chromium …')
    const apt = (...args) => spawnSync('apt-get', args, { stdio: ['ignore', 'ignore', 'inherit'] })
    apt('update', '-qq')
    apt('install', '-y', '-qq', 'chromium-headless-shell', 'fonts-noto-color-emoji')
  }
  const jetzt = finden()
  if (jetzt) return jetzt
  console.error('The tests drive a Chromium. Install one, or name its path in CHROMIUM.')
  process.exit(1)
}
