import { execFile } from 'node:child_process'
import { promisify } from 'node:util'
import { path } from '@ffmpeg-installer/ffmpeg'

const rufen = promisify(execFile)

/** Three minutes in the best quality that a phone records take several. */
const FRIST_MS = 600_000

/** As many dots as a phone films at its finest. A small file can hold far more, and each picture takes memory. */
const PUNKTE_MAX = 8192 * 4320

/** How it reads a film: whatever the head says, no larger picture is opened, and few are open at once. */
export const film = (datei: string): string[] => [
  ...['-nostdin', '-max_pixels', `${PUNKTE_MAX}`, '-threads', '2'],
  ...['-i', datei],
]

/** How it reads a member's file: as the given format alone. Left to guess, it would open playlists too. */
export const quelle = (datei: string, format: string): string[] => [
  '-protocol_whitelist',
  'file',
  '-f',
  format,
  ...film(datei),
]

/** Answers with what it says of its work; rejects when it fails, with the same in `stderr`. */
export const ffmpeg = (...was: string[]): Promise<string> => ffmpegMit(() => undefined, ...was)

/** The same for work that takes long: `weit` hears how many seconds are written. */
export async function ffmpegMit(weit: (sekunden: number) => void, ...was: string[]): Promise<string> {
  const lauf = rufen(path, was, { timeout: FRIST_MS })
  lauf.child.stderr?.on('data', (stueck) => weit(geschrieben(String(stueck))))
  return (await lauf).stderr
}

/** How many seconds it has written, by what it said. */
export function geschrieben(bericht: string): number {
  const [, std, min, sek] = /time=(\d+):(\d+):([\d.]+)(?![\s\S]*time=)/.exec(bericht) ?? []
  return Number(std) * 3600 + Number(min) * 60 + Number(sek) || 0
}
