import { teilen, textdateiTeilen } from '@/platform/teilen/teilen'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api, apiText } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { jaNein } from '@/shell/fragen/jaNein'
import { meldedank, meldenWaehlen } from '@/shell/fragen/melden'
import { nachTippen } from '@/shell/fragen/nachTippen'
import { t } from '@/shell/texte'

/** What is longer other apps cut, or don't take at all. */
const NACHRICHT_MAX = 20_000

/** Hands the chat's words to another app. Answers with what is to be said of it. */
export async function exportieren(chat: string, name: string): Promise<string> {
  const text = await apiText(pfad`/me/chats/${chat}/export`).catch((fehler: ApiFehler) => {
    throw fehler.status ? new Error(t('km.export_fehler', 'Der Export hat nicht geklappt.')) : fehler
  })
  if (text.length > NACHRICHT_MAX) {
    const datei = `VELUN ${name.replace(/[^\p{L}\p{N} ]/gu, '')}.txt`
    await nachTippen(() => textdateiTeilen(datei, text))
    return ''
  }
  return (await nachTippen(() => teilen(text))) === 'kopiert' ? t('km.kopiert', 'Der Chat ist kopiert.') : ''
}

const sicher = (titel: string, frage: string) => bestaetigen(titel, t('app.ja', 'Ja'), frage)

/** Each of these answers whether the member went through with it. */
export async function leeren(chat: string): Promise<boolean> {
  const frage = t('app.bleibt_anderer', 'Bei der anderen Person bleibt er.')
  if (!(await sicher(t('app.chat_loeschen', 'Chat löschen'), frage))) return false
  await api(pfad`/me/chats/${chat}`, 'DELETE')
  return true
}

export async function beenden(chat: string): Promise<boolean> {
  const titel = t('chat.entmatchen', 'Verbindung beenden')
  if (!(await sicher(titel, t('app.wirklich', 'Wirklich?')))) return false
  await api(pfad`/me/matches/${chat}`, 'DELETE')
  return true
}

/** The other has to say yes as well, in their account. */
export async function paarEintragen(match_id: string, name: string): Promise<void> {
  const frage = t(
    'js.paar_frage',
    '{name} als Paar eintragen? {name} muss es bestätigen; nach sechs Monaten gibt es ein Geschenk von VELUN.',
    { name },
  )
  const ja = await jaNein({
    titel: t('app.paar_geschenk', 'Paar-Geschenk'),
    text: frage,
    ja: t('app.ja', 'Ja'),
  })
  if (ja) await api('/me/paar', 'POST', { match_id })
}

export async function blockieren(user: string, name: string): Promise<boolean> {
  const frage = t('js.blockieren_frage', '{name} blockieren? Ihr seht euch dann nicht mehr.', { name })
  if (!(await sicher(t('ent.blockieren', 'Blockieren'), frage))) return false
  await api(pfad`/me/blockieren/${user}`, 'POST')
  return true
}

/** Answers with thanks once the report is made. */
export async function melden(user_id: string): Promise<string> {
  const grund = await meldenWaehlen(t('ent.melden', 'Melden'))
  if (!grund) return ''
  await api('/me/melden', 'POST', { user_id, grund })
  return meldedank()
}
