import { Abweisung } from '../../Abweisung'
import { demodatei } from '../../saat/demodatei'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'

/** A stored file, or the part of it that a player asks for. */
export async function teilAntwort(c: Ruf, name: string | undefined, koepfe: Record<string, string>) {
  const datei = name && ((await c.get('lager').dateien.oeffnen(name)) ?? (await demodatei(c, name)))
  if (!datei) throw new Abweisung(404, t('abw.bild_weg', 'Dieses Bild gibt es nicht (mehr).'))
  return blobAntwort(c, datei, koepfe)
}

/** The same of what is not stored as it is handed out. */
export function blobAntwort(c: Ruf, datei: Blob, koepfe: Record<string, string>) {
  const alle = { ...koepfe, 'Accept-Ranges': 'bytes', 'X-Content-Type-Options': 'nosniff' }
  const teil = bereich(c.req.header('Range'), datei.size)
  if (teil === 'daneben') return c.body(null, 416, { ...alle, 'Content-Range': `bytes */${datei.size}` })
  const [von, bis] = teil ?? [0, datei.size - 1]
  const laenge = { 'Content-Length': String(bis - von + 1) }
  if (!teil) return c.body(datei.stream(), 200, { ...alle, ...laenge })
  return c.body(datei.slice(von, bis + 1).stream(), 206, {
    ...alle,
    ...laenge,
    'Content-Range': `bytes ${von}-${bis}/${datei.size}`,
  })
}

/** The first and last byte that a Range header names; undefined where the whole file is meant. */
export function bereich(kopf = '', groesse: number): [von: number, bis: number] | 'daneben' | undefined {
  const [, erstes, letztes] = /^bytes=(\d*)-(\d*)$/.exec(kopf.trim()) ?? []
  if (!erstes && !letztes) return undefined
  const von = erstes ? Number(erstes) : Math.max(0, groesse - Number(letztes))
  const bis = erstes && letztes ? Math.min(Number(letztes), groesse - 1) : groesse - 1
  return von <= bis ? [von, bis] : 'daneben'
}
