import { router } from 'expo-router'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { meldedank, meldenWaehlen } from '@/shell/fragen/melden'
import { angabe, t } from '@/shell/texte'
import type { Direktanfrage } from './zeile/typen'
import { ziel } from './zeile/ziel'

/** So much of a reported text goes with the report. */
const MELDUNG_MAX = 900

/** Answers with the chat that an accepted request has become. */
export async function entscheiden(
  anfrage: string,
  wie: 'annehmen' | 'ablehnen',
): Promise<string | undefined> {
  const weg = pfad`/me/direkt-anfrage/${anfrage}/${wie}`
  const { match_id } = await api<{ match_id?: string | number }>(weg, 'POST')
  return match_id === undefined ? undefined : String(match_id)
}

/** What a member does about a request; each answers with thanks to show, or undefined when they let it be. */
type Tat = (anfrage: Direktanfrage) => Promise<string | undefined>

export const annehmen: Tat = async (anfrage) => {
  const chat_id = await entscheiden(anfrage.anfrage_id, 'annehmen')
  router.push(ziel({ ...anfrage, ...(chat_id && { chat_id }) }))
  return ''
}

export const ablehnen: Tat = async ({ anfrage_id }) => {
  await entscheiden(anfrage_id, 'ablehnen')
  return ''
}

/** Simple mode asks first: a large button is soon pressed by mistake. */
export const nachFrageAblehnen: Tat = async (anfrage) => {
  const titel = t('ea.ablehnen_frage', 'Anfrage von {name} wirklich ablehnen?', { name: anfrage.name })
  return (await bestaetigen(titel, t('pe.ablehnen', 'Ablehnen'))) ? ablehnen(anfrage) : undefined
}

export const blockieren: Tat = async ({ user_id, name }) => {
  const knopf = t('ent.blockieren', 'Blockieren')
  if (!(await bestaetigen(angabe(knopf, name), knopf))) return undefined
  await api(pfad`/me/blockieren/${user_id}`, 'POST')
  return t('na.blockiert_ok', 'Blockiert. {name} kann dir nicht mehr schreiben.', { name })
}

export const melden: Tat = async (anfrage) => {
  const { user_id, name, text = '' } = anfrage
  const grund = await meldenWaehlen(angabe(t('ent.melden', 'Melden'), name))
  if (!grund) return undefined
  const worte = `[Nachrichtenanfrage] ${text}`.slice(0, MELDUNG_MAX)
  await api('/me/melden', 'POST', { user_id, grund, text: worte })
  // The report stands, even if the request should stay.
  await ablehnen(anfrage).catch(() => undefined)
  return meldedank()
}
