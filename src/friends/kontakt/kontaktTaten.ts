/*
 * Asks the member first and acts only on a clear yes. A cancelled question ends before any
 * request; otherwise the server call is awaited and the answer tells the page what to do next.
 * Failed requests aren't caught here but reach the caller, where tu takes them.
 */
import { Linking } from 'react-native'
import { ablageSchreiben } from '@/platform/speicher/ablage'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { fragen } from '@/shell/fragen/frage'
import { meldedank, meldenWaehlen } from '@/shell/fragen/melden'
import { t } from '@/shell/texte'
import { loesen } from '../freundschaft'
import type { Kontakt } from '../typen'
import { waehlbar } from './kontakttexte'

/** What a member does about a contact; each answers with thanks to show, or undefined when they let it be. */
type Tat = (kontakt: Kontakt) => Promise<string | undefined>

/**
 * Meant for a contact that has a chat: the '' only fills the type, and the path would then name no
 * chat. KontaktInfo shows the row only with a chat_id.
 */
export const leeren: Tat = async ({ chat_id = '' }) => {
  const titel = t('ko.leeren', 'Chat leeren (nur bei mir)')
  const text = t(
    'ko.leeren_t',
    'Die Nachrichten verschwinden nur bei dir. Bei der anderen Person bleibt alles.',
  )
  if (!(await bestaetigen(titel, t('ko.leeren_ja', 'Leeren'), text))) return undefined
  await api(pfad`/me/chats/${chat_id}`, 'DELETE')
  return ''
}

export const entfernen: Tat = async ({ user_id }) => {
  const titel = t('fs.entfernen', 'Als Freund entfernen')
  const text = t(
    'fs.verwalten_t',
    'Entfernen: ihr seid keine Freunde mehr. Blockieren: die Person sieht dich nirgends mehr auf VELUN.',
  )
  // The title serves as the wording of the confirming button too.
  if (!(await bestaetigen(titel, titel, text))) return undefined
  await loesen(user_id)
  return ''
}

/**
 * Answers with a boolean and not as a Tat, since the page is left after a block and has no thanks
 * to show.
 */
export async function blockieren({ user_id, name }: Kontakt): Promise<boolean> {
  const titel = t('ko.blockieren_n', '{name} blockieren', { name })
  const text = t(
    'ko.blockieren_t',
    'Die Person kann dir nicht mehr schreiben und sieht dich nirgends mehr auf VELUN.',
  )
  if (!(await bestaetigen(titel, t('ent.blockieren', 'Blockieren'), text))) return false
  await api(pfad`/me/blockieren/${user_id}`, 'POST')
  return true
}

export const melden: Tat = async ({ user_id, name }) => {
  const grund = await meldenWaehlen(t('ko.melden_n', '{name} melden', { name }))
  // No reason chosen means cancelled, and nothing is sent.
  if (!grund) return undefined
  await api('/me/melden', 'POST', { user_id, grund, text: '[Kontakt-Info]' })
  return meldedank()
}

export const anrufenOderKopieren: Tat = async ({ telefon = '' }) => {
  const antwort = await fragen({
    titel: telefon,
    knoepfe: [
      { wahl: 'anrufen', titel: t('ko.tel_anrufen', 'Anrufen'), art: 'leise' },
      { wahl: 'kopieren', titel: t('ko.tel_kopieren', 'Nummer kopieren'), art: 'leise' },
      { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  // Calling ends in undefined just like cancelling, so the page neither reloads nor gives thanks,
  // and a dialler that fails to open stays silent. Only the dialled form is stripped: "+41 (0)79
  // 123-45" becomes tel:+4107912345, while copying keeps the number as written.
  if (antwort?.wahl === 'anrufen') await Linking.openURL(waehlbar(telefon)).catch(() => undefined)
  if (antwort?.wahl !== 'kopieren') return undefined
  await ablageSchreiben(telefon)
  return t('ko.tel_kopiert', 'Nummer kopiert.')
}
