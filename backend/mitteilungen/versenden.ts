import { ARTEN, type Art } from '../../src/mitteilungen/arten'
import { kanalId } from '../../src/mitteilungen/push/kanalId'
import type { Handypush, Pushruecknahme } from '../../src/mitteilungen/typen'
import { KLINGELT_MS } from '../calls/fristen'
import type { Zustand } from '../zustand'
import { kategorien } from './einstellungen'
import { geraeteVon } from './geraete'
import type { Mitteilung } from './mitteilen'
import { nachAussen } from './nachAussen'

interface Quittung {
  data?: { details?: { error?: string } }[]
}

/** Shows a notification on the member's phones; `leise` in the place of what they show of it. */
export function versenden(zustand: Zustand, nummer: string, eine: Mitteilung, leise = false): void {
  const { art } = eine.daten
  const push = () => ({
    ...nachAussen(zustand, nummer, eine),
    kanal: kanal(art, kategorien(zustand, eine.an)),
    ...(leise && { leise }),
  })
  // A phone that was off must not ring for a call that is over.
  const frist = art === 'anruf' ? { ttl: KLINGELT_MS / 1000 } : {}
  void anHandys(zustand, eine.an, push, { priority: leise ? 'normal' : 'high', ...frist })
}

/** The member's phones show these no more, and fall silent where one was of a call. */
export function zuruecknehmen(
  zustand: Zustand,
  wer: string,
  nummern: readonly string[],
  anruf?: { anruf_id?: string },
): void {
  if (!nummern.length) return
  for (const nummer of nummern) {
    const eine = zustand.mitteilungen[nummer]
    if (eine) eine.vorbei = true
  }
  const weg = () => ({ weg: [...nummern], ...(anruf?.anruf_id && { anruf_id: anruf.anruf_id }) })
  void anHandys(zustand, wer, weg, { priority: anruf ? 'high' : 'normal' })
}

/**
 * Hands it to the push service, for each of the member's phones; without its address nothing leaves this machine. It
 * goes as mere data: with a title or a channel beside it Google's code would draw it, without buttons.
 */
async function anHandys(
  zustand: Zustand,
  wer: string,
  push: () => Handypush | Pushruecknahme,
  wie: { priority: 'high' | 'normal'; ttl?: number },
): Promise<void> {
  const dienst = process.env.PUSH_DIENST
  const geraete = dienst ? geraeteVon(zustand, wer) : []
  if (!dienst || !geraete.length) return
  const data = push()
  const meldungen = geraete.map((to) => ({ to, data, ...wie }))
  try {
    const antwort = await fetch(dienst, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(meldungen),
    })
    const { data = [] }: Quittung = await antwort.json()
    data.forEach(({ details }, i) => {
      // The app is gone from that phone.
      if (details?.error === 'DeviceNotRegistered') delete zustand.push.geraete[geraete[i] ?? '']
    })
  } catch (fehler) {
    console.error('push', fehler)
  }
}

function kanal(art: Art, { ton = true, vibration = true }: Record<string, boolean>): string {
  const { kanal } = ARTEN[art]
  return kanal === 'nachrichten' || kanal === 'gruppen' ? kanalId(kanal, { ton, vibration }) : kanal
}
