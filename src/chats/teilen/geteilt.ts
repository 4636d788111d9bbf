import { hoererkreis } from '@/shell/daten/hoererkreis'
import type { TeilenInhalt } from './typen'

/** What the phone hands over, as far as it matters here. */
interface Uebergeben {
  files?: { path?: string | null; mimeType?: string | null; fileName?: string | null }[] | null
  text?: string | null
  webUrl?: string | null
  meta?: { title?: string } | null
}

let wartet: TeilenInhalt | null = null
const { hoeren, melden } = hoererkreis()

/** What was shared last and is not uploaded yet. It waits in memory alone, until the member may use it. */
export const teilenHolen = (): TeilenInhalt | null => wartet

export const teilenBeobachten = hoeren

export function teilenMerken(inhalt: TeilenInhalt): void {
  wartet = inhalt
  melden()
}

/** Drops this one: another may have come meanwhile. */
export function teilenVergessen(inhalt: TeilenInhalt | null): void {
  if (wartet !== inhalt) return
  wartet = null
  melden()
}

/** The photos, videos and words of what was handed over; null where there are none. */
export function ausShareIntent(uebergeben?: Uebergeben | null): TeilenInhalt | null {
  const dateien = (uebergeben?.files ?? [])
    .flatMap(({ path, mimeType, fileName }) =>
      path && mimeType && /^(image|video)\//.test(mimeType) ? [{ path, mime: mimeType, fileName }] : [],
    )
    .map(({ path, mime, fileName }, i) => ({
      uri: /^\w+:\/\//.test(path) ? path : `file://${path}`,
      name: fileName || (mime.startsWith('video/') ? `video_${i}.mp4` : `foto_${i}.jpg`),
      mime,
    }))
  const url = uebergeben?.webUrl?.trim() ?? ''
  const text = uebergeben?.text?.trim() ?? ''
  if (!dateien.length && !text && !url) return null
  return { dateien, url, text: text === url ? '' : text, titel: uebergeben?.meta?.title?.trim() ?? '' }
}
