import { kanalId } from '../../src/mitteilungen/push/kanalId'
import { KLINGELT_MS } from '../calls/fristen'
import type { Zustand } from '../zustand'
import { kategorien } from './einstellungen'
import { geraeteVon } from './geraete'
import type { Mitteilung } from './mitteilen'
import { nachAussen } from './nachAussen'

interface Quittung {
  data?: { details?: { error?: string } }[]
}

/** The buttons that a phone shows with it. */
const KNOEPFE = ['nachricht', 'gruppe', 'anruf']

/** Hands a notification to the push service, for each of the member's phones. Without its address nothing leaves this machine. */
export async function versenden(zustand: Zustand, nummer: string, eine: Mitteilung): Promise<void> {
  const dienst = process.env.PUSH_DIENST
  const geraete = dienst ? geraeteVon(zustand, eine.an) : []
  if (!dienst || !geraete.length) return
  const { titel, text, daten } = nachAussen(zustand, nummer, eine)
  const meldungen = geraete.map((to) => ({
    to,
    title: titel,
    body: text,
    data: daten,
    priority: 'high',
    // A phone that was off must not ring for a call that is over.
    ...(daten.art === 'anruf' && { ttl: KLINGELT_MS / 1000 }),
    channelId: kanal(daten.art, kategorien(zustand, eine.an)),
    ...(KNOEPFE.includes(daten.art) && { categoryId: daten.art }),
  }))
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

function kanal(art: string, { ton = true, vibration = true }: Record<string, boolean>): string {
  switch (art.split('.')[0]) {
    case 'anruf':
      return 'anruf_klingeln'
    case 'nachricht':
    case 'match':
    case 'anfrage':
    case 'reaktion':
      return kanalId('nachrichten', { ton, vibration })
    case 'gruppe':
    case 'raum_chat':
      return kanalId('gruppen', { ton, vibration })
    case 'snap':
    case 'story':
      return 'snaps_status'
    case 'erlebnis':
    case 'buchung':
      return 'erlebnisse'
    default:
      return 'allgemein'
  }
}
