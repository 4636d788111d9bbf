/*
 * Gives fields, their choices and their stored values a text in the interface language. uebersetzt
 * replaces the German of the catalogue, optionen pairs each offered value with its text, and
 * wertText looks the stored value up among those pairs. Passing the choice catalogue to optionen
 * also registers its texts with the shell, so that other lookups can find them.
 */
import type { Wahlpaar } from '@/shell/kit/blatt/auswahl'
import { name } from '@/shell/optionsname'
import { t, texteSetzen } from '@/shell/texte'
import type { ProfilAuswahl, ProfilDaten } from '../typen'
import { fragenname, type ProfilFeld } from './felder'
import { wertVon } from './feldwert'

/**
 * Looked up by the whole field key, including 'tiefer.'.
 */
const LABEL: Record<string, string> = {
  region: 'profil.region',
  height_cm: 'profil.groesse',
  languages: 'f.languages',
  erleben: 'profil.erleben_titel',
  gruppengroesse: 'profil.mit_wem_titel',
  zeiten: 'profil.wann_titel',
  haeufigkeit: 'profil.oft_titel',
  nur_mit: 'profil.nur_mit_titel',
  industry: 'profil.beruf',
  education: 'profil.ausbildung',
  children: 'profil.kinder',
  smoking: 'profil.rauchen',
  alcohol: 'profil.alkohol',
  diet: 'profil.ernaehrung',
  pets: 'profil.haustiere',
  religion: 'profil.religion',
  interests: 'profil.interessen',
  top_interests: 'profil.top3',
  seeking: 'profil.kennenlernen',
  goal: 'profil.ich_suche',
  'tiefer.tempo': 'tf.tempo',
  wants_children: 'profil.kinderwunsch',
  'tiefer.zuneigung': 'tf.zuneigung',
  wishes: 'profil.wuensche',
}

/** A value has one text in every field that offers it. */
const OPTION: Record<string, string> = {
  frauen: 'profil.frauen',
  maenner: 'profil.maenner',
  divers: 'profil.divers',
  keine: 'profil.k_keine',
  bei_mir: 'profil.k_bei_mir',
  nicht_bei_mir: 'profil.k_nicht',
  ja: 'profil.o_ja',
  nein: 'profil.o_nein',
  offen: 'profil.o_offen',
  habe_schon: 'profil.o_habe',
  gelegentlich: 'profil.gelegentlich',
  regelmaessig: 'profil.regelmaessig',
  alles: 'profil.e_alles',
  vegetarisch: 'profil.e_vegetarisch',
  vegan: 'profil.e_vegan',
  anderes: 'profil.e_anderes',
}

/** Their values are named as everywhere in the app, not by the catalogue. */
const NACH_NAMEN = ['goals', 'wuensche', 'interessen']

/** The field with its texts in the interface language. */
export function uebersetzt(feld: ProfilFeld): ProfilFeld {
  return {
    ...feld,
    label: t(LABEL[feld.key] ?? '', feld.label),
    frage: t(`f.${fragenname(feld)}_q`, feld.frage),
    optionen: feld.optionen?.map(([wert, text]) => [wert, t(OPTION[wert] ?? '', text)]),
  }
}

/** What the field offers, each value with its text. */
export function optionen(feld: ProfilFeld, auswahl?: ProfilAuswahl, profil?: ProfilDaten): Wahlpaar[] {
  const { key, quelle = '', praefix } = feld
  // Comes before the list lookup because this field has no list: its choices are the member's
  // interests, in their order.
  if (key === 'top_interests') return (profil?.interests ?? []).map((wert) => [wert, name(wert)])
  if (feld.optionen) return [...(uebersetzt(feld).optionen ?? [])]

  // Has to run before the values are named below, as t and name may need these texts.
  if (auswahl?.texte) texteSetzen(auswahl.texte)
  // 'tiefer.tempo' leads to auswahl.tiefer.tempo.optionen, any other source to the list of that
  // name.
  const werte = quelle.startsWith('tiefer.')
    ? auswahl?.tiefer[quelle.slice('tiefer.'.length)]?.optionen
    : auswahl?.[quelle as keyof Omit<ProfilAuswahl, 'tiefer' | 'texte'>]
  return (werte ?? []).map((wert) => {
    if (praefix) return [wert, t(praefix + wert, wert)]
    return [wert, NACH_NAMEN.includes(quelle) ? name(wert) : (auswahl?.texte[wert] ?? wert)]
  })
}

/** The value as a row shows it; empty while there is none. */
export function wertText(feld: ProfilFeld, profil?: ProfilDaten, auswahl?: ProfilAuswahl): string {
  const wert = wertVon(feld, profil)
  // Tested case by case, because a plain falsy check would also swallow the number 0.
  if (wert === null || wert === '' || (Array.isArray(wert) && !wert.length)) return ''
  if (feld.typ === 'zahl') return `${wert} ${feld.einheit ?? ''}`.trim()
  if (feld.key === 'seeking' || feld.key === 'nur_mit') {
    // The raw value is needed: wertVon has already turned a missing choice into all three groups,
    // which would read 'Frauen, Männer, Divers' instead of 'Alle'.
    const roh = profil?.[feld.key]
    if (!roh?.length || roh === 'alle') return t('profil.alle', 'Alle')
  }
  // A value that is not among the options falls back to name, so an old answer stays readable.
  const texte = new Map(optionen(feld, auswahl, profil))
  return [wert]
    .flat()
    .map((eines) => texte.get(String(eines)) ?? name(String(eines)))
    .join(', ')
}
