import { ablehnen, annehmen } from '@/calls/annehmen'
import { anrufAnstossen } from '@/calls/eingang/anstoss'
import { wartendeAnrufe } from '@/calls/eingang/wartendeAnrufe'
import { fundort } from '@/chats/unterwegs/fundort'
import { vorschau } from '@/chats/unterwegs/vorschau'
import { meldungWeg } from '@/platform/push/push'
import type { PushAntwort } from '@/platform/push/typen'
import { ausgang } from '@/shell/ausgang/ausgang'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { neuerName } from '@/shell/daten/senden/neuerName'
import { fragen } from '@/shell/fragen/frage'
import { badgeAbgleichen, benachrichtigungenWeg } from '@/shell/push/aufraeumen'
import type { PushDaten } from '@/shell/push/pushDaten'
import { pushDaten } from '@/shell/push/pushDaten'
import { t } from '@/shell/texte'
import { gehenNach, zielFolgen } from '@/shell/wege/zielFolgen'
import { pushZiel } from './pushZiel'

/** The tap that opened the app is told of twice. */
const beantwortet = new Set<string>()

/** Does what the member chose on a notification. */
export async function pushAntworten({ kennung, aktion, text, daten: roh }: PushAntwort): Promise<void> {
  const schluessel = `${kennung}:${aktion}`
  if (beantwortet.has(schluessel)) return
  beantwortet.add(schluessel)
  const daten = pushDaten(roh)
  meldungWeg(kennung)

  if (daten.art === 'anruf' && daten.gruppenanruf_id && aktion === 'ablehnen') {
    await api(pfad`/me/gruppenanrufe/${daten.gruppenanruf_id}/ablehnen`, 'POST').catch(() => undefined)
    return
  }
  if (daten.art === 'anruf' && daten.anruf_id && (await anrufen(daten.anruf_id, aktion))) return
  const antwort = aktion === 'antworten' ? text.trim() : ''
  if (antwort) return antworten(daten, antwort)
  if (aktion === 'gelesen' && (await gelesen(daten))) return

  if (daten.benachrichtigung_id) {
    const weg = pfad`/me/benachrichtigungen/${daten.benachrichtigung_id}/oeffnen`
    api(weg, 'POST').catch(() => undefined)
  }
  await zielFolgen(pushZiel(daten)).catch(() => undefined)
}

/** Answers whether the call has been seen to; one that rings no more leads to the list of calls. */
async function anrufen(id: string, aktion: string): Promise<boolean> {
  if (aktion === 'ablehnen') await ablehnen(id)
  else if (aktion === 'annehmen') await annehmen({ anruf_id: id })
  else {
    const wartende = await wartendeAnrufe().catch(() => [])
    if (!wartende.some(({ anruf_id }) => anruf_id === id)) return false
    gehenNach('/(tabs)/matches')
    anrufAnstossen()
  }
  return true
}

/** By the outbox, as everything that a member writes: it arrives once, or waits in its talk. */
async function antworten(daten: PushDaten, text: string): Promise<void> {
  const { match_id, raum } = daten
  const versand = neuerName()
  const ruf = raum
    ? { weg: pfad`/me/raumchats/${raum}/senden?seite=1`, felder: { raum, text, versand } }
    : match_id && { weg: pfad`/me/chats/${match_id}`, felder: { text, versand } }
  // As its talk calls it.
  const reihe = raum ? `raum ${raum}` : match_id
  if (!ruf || !reihe) {
    await fragen({
      titel: t('push.antwort_fehler', 'Nicht gesendet'),
      text: `«${text}»`,
      knoepfe: [{ wahl: 'ok', titel: t('kz.ok', 'OK') }],
    })
    return
  }
  const bild = vorschau({ text })
  const chat = raum ? pfad`/me/raumchats/${raum}` : pfad`/me/chats/${reihe}`
  await ausgang.dazu({ id: versand, reihe, ruf, bild, fundort: fundort(chat, bild) })
  // Whoever answers has read what came before.
  await gelesen(daten)
}

async function gelesen({ match_id, raum }: PushDaten): Promise<boolean> {
  try {
    if (raum) await api(pfad`/me/raumchats/${raum}?seite=1`)
    else if (match_id) await api(pfad`/me/chats/${match_id}?seite=1`)
  } catch {
    return false
  }
  await benachrichtigungenWeg({ match_id, raum })
  badgeAbgleichen()
  return true
}
