interface Codec {
  mimeType: string
  sdpFmtpLine?: string
  clockRate?: number
}

const REPARATUR = /\/(rtx|red|ulpfec|flexfec-03)$/
const BILD: Record<string, number> = { 'video/vp8': 10, 'video/h264': 20, 'video/vp9': 30, 'video/av1': 40 }

/** VP8 first, as every phone has it in hardware or can do without, and last what only repairs the others. */
export const codecReihenfolge = <C extends Codec>(codecs: readonly C[]): C[] =>
  sortiert(codecs, ({ mimeType, sdpFmtpLine = '' }) => {
    const art = mimeType.toLowerCase()
    if (REPARATUR.test(art)) return 90
    const rang = BILD[art] ?? 50
    return art === 'video/h264' ? rang + h264(sdpFmtpLine) : rang
  })

function h264(format: string): number {
  const paket = format.includes('packetization-mode=1') ? 0 : 1
  if (/profile-level-id=42e01f/i.test(format)) return paket
  return paket + (/profile-level-id=42/i.test(format) ? 0.2 : 0.5)
}

/** Speech that is sent twice survives the worst lines. */
export function audioReihenfolge<C extends Codec>(codecs: readonly C[]): C[] {
  const art = ({ mimeType }: Codec) => mimeType.toLowerCase()
  if (!codecs.some((einer) => art(einer) === 'audio/opus')) return [...codecs]
  return sortiert(codecs, (einer) => {
    if (art(einer) === 'audio/red' && (einer.clockRate ?? 48_000) === 48_000) return 0
    return art(einer) === 'audio/opus' ? 1 : 2
  })
}

/** What ranks alike stays in the engine's order. */
const sortiert = <C>(alle: readonly C[], rang: (einer: C) => number): C[] =>
  [...alle].sort((a, b) => rang(a) - rang(b))
