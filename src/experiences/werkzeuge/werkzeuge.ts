import type { Funktion } from '@/shell/typen'
import type { Niveau, Reichweite, Werkzeugfelder } from '../typen'
import { betragLesen } from './betrag'
import type { Eigenschaften } from './etiketten'

/** How a host has set the planner tools. */
export interface Werkzeuge {
  mehrtaegig: boolean
  tage: number
  unterkunft: string
  niveau: Niveau | ''
  kosten: string
  waehrung: 'CHF' | 'EUR'
  kostenText: string
  /** 0 where it takes place in any case. */
  mindestens: number
  /** Hours before the start. */
  frist: number
  warteliste: boolean
  kinder: boolean
  reichweite: `umkreis:${number}` | 'land' | 'international'
  unterraum: boolean
}

export const WERKZEUGE_LEER: Werkzeuge = {
  mehrtaegig: false,
  tage: 3,
  unterkunft: '',
  niveau: '',
  kosten: '',
  waehrung: 'CHF',
  kostenText: '',
  mindestens: 0,
  frist: 24,
  warteliste: false,
  kinder: false,
  reichweite: 'umkreis:50',
  unterraum: false,
}

/** Without what a protected topic hides, which may have been set for another one before. */
export const ohneVerborgenes = (w: Werkzeuge): Werkzeuge => ({
  ...w,
  kosten: '',
  kostenText: '',
  kinder: false,
  mehrtaegig: false,
})

type An = (funktion: Funktion) => boolean

/** The tools as the back end takes them: no more than what was chosen. */
export function werkzeugeBody(w: Werkzeuge, an: An, land: string): Werkzeugfelder {
  const kosten = betragLesen(w.kosten)
  const kosten_text = w.kostenText.trim()
  return {
    ...(an('erlebnis_werkzeuge') && {
      ...(w.mehrtaegig && { mehrtaegig: true, unterkunft: w.unterkunft.trim() }),
      ...(w.niveau && { niveau: w.niveau }),
      ...((w.kosten.trim() || kosten_text) && {
        kosten_betrag: kosten,
        kosten_waehrung: w.waehrung,
        kosten_text,
      }),
      ...(w.mindestens > 0 && { mindestens: w.mindestens, mindest_frist_stunden: w.frist }),
      ...(w.warteliste && { warteliste: true }),
      ...(w.kinder && { kindertauglich: true }),
    }),
    ...(an('erlebnis_umkreis') && {
      reichweite: reichweite(w.reichweite, land),
      ...(w.unterraum && { unterraum_region: true }),
    }),
  }
}

/** The same as an experience would show it. */
export function alsEigenschaften(w: Werkzeuge): Eigenschaften {
  const text = w.kostenText.trim()
  const betrag = betragLesen(w.kosten)
  return {
    niveau: w.niveau || undefined,
    mindestens: w.mindestens,
    warteliste_an: w.warteliste,
    kindertauglich: w.kinder,
    mehrtaegig: w.mehrtaegig,
    kosten: betrag !== null || text ? { betrag, waehrung: w.waehrung, text } : undefined,
  }
}

function reichweite(wahl: Werkzeuge['reichweite'], land: string): Reichweite {
  if (wahl === 'land') return { art: 'laender', laender: [(land || 'CH').toUpperCase()] }
  const [, km] = wahl.split(':')
  return km ? { art: 'umkreis', km: Number(km) } : { art: 'international' }
}
