import { execFile } from 'node:child_process'
import { promisify } from 'node:util'
import { path } from '@ffmpeg-installer/ffmpeg'

const rufen = promisify(execFile)

/** Three minutes in the best quality that a phone records take several. */
const FRIST_MS = 600_000

/** How it reads a member's file: as the given format alone. Left to guess, it would open playlists too. */
export const quelle = (datei: string, format: string): string[] => [
  '-nostdin',
  '-protocol_whitelist',
  'file',
  '-f',
  format,
  '-i',
  datei,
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
