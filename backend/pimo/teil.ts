import { demoPimo } from '../saat/pimo'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { einrichtung } from './einrichtung'
import { erinnern } from './faden/faden'
import { nachrichten } from './faden/nachrichten'
import { gespraech } from './gespraech/gespraech'
import { NICHTS_GELERNT } from './lernen/gelerntes'
import { KEINE_KARTEN, karten } from './lernen/karten'
import { lernen } from './lernen/lernen'
import { STIMMWAHL, stimme } from './stimme'
import { serie } from './taeglich/serie'
import { tagesfrage } from './taeglich/tagesfrage'
import { KEINE_SERIE } from './taeglich/vorbeigekommen'
import { entwicklung, transkript } from './transkript'
import type { Faden, Fadeneintrag, Gelerntes, Gespraech, Karten, Serie, Stimmwahl } from './typen'

const EINTRAG: Fadeneintrag = { id: '', wann: 0, gelesen: false, getan: [] }

const eigen = { wessen: { $: 'eigen' } } as const

const tabellen = {
  gespraeche: tabelle<Gespraech>(
    { zeilen: [], frage: '', gestellt: {}, verstanden: [], pause: false, schon_fertig: false },
    eigen,
  ),
  stimmen: tabelle<Stimmwahl>(STIMMWAHL, eigen),
  faeden: tabelle<Faden>({ nachrichten: [], erinnert: 0 }, { ...eigen, einzeln: { nachrichten: EINTRAG } }),
  serien: tabelle<Serie>(KEINE_SERIE, eigen),
  tagesantworten: tabelle<{ tag: string; antwort: string }>({ tag: '', antwort: '' }, eigen),
  gelerntes: tabelle<Gelerntes>(NICHTS_GELERNT, eigen),
  karten: tabelle<Karten>(KEINE_KARTEN, eigen),
  /** What every recording says, until speech is recognised here. */
  gehoert: wert('', { wessen: {} }),
}

/** The companion: the talk that fills a profile, its messages, and what it learns. */
export const pimo: Teil<typeof tabellen> = {
  tabellen,
  routen: [gespraech, stimme, transkript, einrichtung, nachrichten, serie, tagesfrage, lernen, karten],
  demo: demoPimo,
  faellig: erinnern,
  entwicklung,
}
