import type { Erklaerung } from '../../src/discover/typen'
import { bremsen } from '../bremsen'
import { chatZuZweit } from '../chats/chat'
import { gemeinter, personWeg } from '../friends/person'
import { zueinander } from '../friends/zueinander'
import { aufenthalt, distanz } from '../map/ort'
import { wohnort } from '../profile/ort/wohnort'
import { regionsname } from '../profile/regionen'
import { sprache, t } from '../texte'
import { angemeldet, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { antwortenVon } from './deck'
import { beideDaten, type Mensch, mensch } from './passung/mensch'
import { nochZu } from './seite'
import { neueFuer } from './zeigbar'

/** Why two fit, and words to begin with, in the language of whoever asks. */
export const erklaerung = modul()

erklaerung.get('/profile/:user/erklaerung', angemeldet, (c) => {
  const { zustand, ich, wer } = zwei(c)
  bremsen(c, 'erklaerung', 600)
  const km = distanz(aufenthalt(zustand, ich.id), aufenthalt(zustand, wer.id))
  return c.json<Erklaerung>({
    gruende: gruende(ich, wer, km),
    unterschiede: unterschiede(ich, wer),
    einstieg: anfaenge(zustand, ich, wer)[0],
    quelle: 'code',
  })
})

erklaerung.post('/profile/:user/doppelherz-vorschlaege', angemeldet, (c) => {
  const { zustand, ich, wer } = zwei(c)
  bremsen(c, 'anfaenge', 200)
  // Whoever asks again wants others, and nobody what they have said already.
  const gesagt = antwortenVon(zustand, ich.id)[wer.id]?.nachricht
  const alle = anfaenge(zustand, ich, wer).filter((anfang) => anfang !== gesagt)
  const ab = Math.floor(Math.random() * alle.length)
  return c.json({ vorschlaege: [...alle.slice(ab), ...alle.slice(0, ab)].slice(0, 3) })
})

function zwei(c: Ruf<'/profile/:user/erklaerung'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { id } = gemeinter(c, c.req.param('user'))
  // Two who have matched saw all of it before.
  const match = chatZuZweit(zustand, ich, id)?.art === 'match' && zueinander(zustand, ich, id) === 'verbunden'
  if (!match && (nochZu(zustand, c.get('ich')) || !neueFuer(zustand, ich)(id))) throw personWeg()
  return { zustand, ich: mensch(zustand, ich), wer: mensch(zustand, id) }
}

const beide = (a: readonly string[] = [], b: readonly string[] = []) => a.filter((eines) => b.includes(eines))

/** What chips say, within a sentence: only German writes its nouns large there. */
const namen = (werte: readonly string[]): string =>
  werte
    .slice(0, 3)
    .map((wert) => t(`k.${wert}`, wert))
    .map((wort) =>
      sprache() === 'de' ? wort : wort.replace(/^\p{Lu}(?=\p{Ll})/u, (zeichen) => zeichen.toLowerCase()),
    )
    .join(', ')

const grossAmAnfang = (text: string): string => text.replace(/^\p{Ll}/u, (zeichen) => zeichen.toUpperCase())

function gruende(einer: Mensch, anderer: Mensch, km: number | null): string[] {
  const [ich, wer] = [einer.angaben, anderer.angaben]
  const moegen = beide(wer.interests, ich.interests)
  const erleben = beide(wer.erleben, ich.erleben)
  const zeiten = beide(wer.zeiten, ich.zeiten)
  const [humor, seiner] = [ich.personality?.humor, wer.personality?.humor]
  return [
    moegen.length && t('auf.interessen', 'Das mögt ihr beide: {was}.', { was: namen(moegen) }),
    beideDaten(einer, anderer) &&
      ich.goal &&
      ich.goal === wer.goal &&
      t('auf.ziel', 'Ihr sucht dasselbe: {was}.', { was: namen([ich.goal]) }),
    erleben.length &&
      t('auf.erleben', 'Das wollt ihr beide erleben: {was}.', {
        was: erleben
          .slice(0, 2)
          .map((eines) => t(`kat.${eines}`, eines))
          .join(', '),
      }),
    zeiten.length && t('auf.zeit', 'Ihr habt zur gleichen Zeit frei.'),
    humor && seiner && humor >= 4 && seiner >= 4 && t('auf.humor', 'Ihr lacht beide gern und viel.'),
    km !== null && km <= 25 && t('auf.nah', 'Ihr wohnt nah beieinander.'),
  ]
    .filter((grund) => typeof grund === 'string')
    .slice(0, 4)
}

function unterschiede({ angaben: ich }: Mensch, { angaben: wer }: Mensch): string[] {
  const anders = (skala: 'spontan_planend' | 'ruhig_lebhaft') =>
    Math.abs((ich.personality?.[skala] ?? 3) - (wer.personality?.[skala] ?? 3)) >= 2
  return [
    anders('spontan_planend') && t('auf.planen', 'Wer von euch plant, und wer lässt es kommen?'),
    anders('ruhig_lebhaft') && t('auf.tempo', 'Eine Person von euch mag es ruhiger, die andere lebhafter.'),
    ich.smoking &&
      wer.smoking &&
      ich.smoking !== wer.smoking &&
      t('auf.rauchen', 'Beim Rauchen seid ihr verschieden.'),
  ]
    .filter((eines) => typeof eines === 'string')
    .slice(0, 2)
}

/** Of these nobody says that they know nothing. */
const KENNEN_ALLE = ['familie', 'freunde']

/** First words that take up what the person tells of themselves. */
function anfaenge(zustand: Zustand, ich: Mensch, wer: Mensch): string[] {
  const { interests = [], top_interests = [], prompts = [], pets } = wer.angaben
  const name = zustand.mitglieder[wer.id]?.konto.display_name ?? ''
  const [gemeinsam] = beide([...top_interests, ...interests], ich.angaben.interests)
  const [neues] = interests.filter(
    (eines) => !ich.angaben.interests?.includes(eines) && !KENNEN_ALLE.includes(eines),
  )
  const [satz] = prompts
  const ort = wohnort(zustand, wer.id)
  const anderswo = ort && ort !== wohnort(zustand, ich.id)
  return [
    satz &&
      t('auf.a_satz', 'Hoi {name}! Zu «{satz}» hätte ich gern die ganze Geschichte.', { name, satz: satz.t }),
    gemeinsam &&
      t('auf.a_gemeinsam', '{was} mag ich auch. Was ist deine schönste Erinnerung daran?', {
        was: namen([gemeinsam]),
      }),
    neues && t('auf.a_neu', '{was}: Davon verstehe ich nichts. Womit fange ich an?', { was: namen([neues]) }),
    (pets === 'hund' || pets === 'katze') &&
      t('auf.a_tier', 'Die wichtigste Frage zuerst: Wie heisst dein Tier?'),
    anderswo && ortsfrage(ort),
    beideDaten(ich, wer)
      ? t('auf.a_kaffee', 'Kaffee, Spaziergang oder beides?')
      : t('auf.a_lust', 'Worauf hättest du diese Woche Lust?'),
  ]
    .filter((anfang) => typeof anfang === 'string' && anfang !== '')
    .map((anfang) => grossAmAnfang(String(anfang)))
}

/** Regions that German names with their article. */
const IM = ['Aargau', 'Burgenland', 'Jura', 'Saarland', 'Tessin', 'Thurgau', 'Wallis']
const IN_DER = ['Steiermark', 'Waadt']

function ortsfrage(wert: string): string {
  const ort = regionsname(wert)
  if (IM.includes(wert))
    return t('auf.a_ort_im', 'Was muss ich bei dir im {ort} unbedingt gesehen haben?', { ort })
  if (IN_DER.includes(wert))
    return t('auf.a_ort_der', 'Was muss ich bei dir in der {ort} unbedingt gesehen haben?', { ort })
  return t('auf.a_ort', 'Was muss ich bei dir in {ort} unbedingt gesehen haben?', { ort })
}
