import type { Statusmodus, Statusprivat } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { freundeVon } from '../friends/freundschaft'
import { text } from '../lesen'
import { t } from '../texte'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'

const MODI: readonly string[] = ['kontakte', 'ausser', 'nur'] satisfies Statusmodus[]

/** Whom a member keeps their stories from. It holds at once, for those that run too. */
export const statusprivat = modul()

export const statusmodus = ({ stories }: Zustand, wer: string): Statusmodus =>
  stories.ausschluss[wer]?.modus ?? 'kontakte'

statusprivat.get('/me/status/privat', (c) => {
  const {
    modus = 'kontakte',
    ausser = {},
    nur = {},
  } = c.get('zustand').stories.ausschluss[c.get('ich').id] ?? {}
  const leute = (wen: Record<string, true>) => Object.keys(wen).map((user_id) => ({ user_id }))
  return c.json<Statusprivat>({ modus, ausser: leute(ausser), nur: leute(nur) })
})

statusprivat.put('/me/status/privat', async (c) => {
  const { modus, ausser, nur } = await koerper<{ modus: string; ausser: string[]; nur: string[] }>(c)
  const neuer = text(modus)
  if (!MODI.includes(neuer))
    throw new Abweisung(400, t('abw.angaben', 'Diese Angaben können wir so nicht lesen.'))
  const zustand = c.get('zustand')
  const { ausschluss } = zustand.stories
  const ich = c.get('ich').id
  const bisher = ausschluss[ich]
  const freunde = freundeVon(zustand, ich)
  // Whoever is no friend any more stays in a list in which they were.
  const liste = (neue: unknown, alte: Record<string, true> = {}): Record<string, true> => {
    const erlaubt = new Set([...freunde, ...Object.keys(alte)])
    const gewaehlt = Array.isArray(neue) ? neue.map(text).filter((wer) => erlaubt.has(wer)) : []
    return Object.fromEntries(gewaehlt.map((wer) => [wer, true]))
  }
  ausschluss[ich] = {
    modus: neuer as Statusmodus,
    ausser: liste(ausser, bisher?.ausser),
    nur: liste(nur, bisher?.nur),
  }
  return c.json({ ok: true })
})
