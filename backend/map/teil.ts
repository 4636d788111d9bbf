import { mitteilen } from '../mitteilungen/mitteilen'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { t } from '../texte'
import { nichts } from '../trennung'
import { avatar } from './avatar/avatar'
import type { Figuren } from './avatar/typen'
import { demoOrte } from './demoorte'
import { aufhoeren, freigabeLesen, freigabenPruefen, freigabeVon } from './freigabe'
import { freundekarte } from './freundekarte'
import { kacheln } from './landkarte/kacheln'
import { live, liveBeenden } from './live'
import { ortskarte } from './ortskarte'
import type { Freigabe, Live } from './typen'
import { entwicklung } from './unterwegs'

const tabellen = {
  /** Who shows right now where they are; nothing stays of it. */
  live: tabelle<Live>(
    { chat: '', von: '', anmeldung: '', bis: 0, lat: 0, lng: 0, genauigkeit_m: 0, um: 0 },
    { wessen: { von: 'eigen' } },
  ),
  /** Whom members show on the map of friends where they are. */
  freigaben: tabelle<Freigabe>(
    { modus: 'aus', auswahl: [], bewegung: false, einwilligung: 0 },
    { wessen: { $: 'eigen', 'auswahl.*': 'fremd' } },
  ),
  /** What members have made of themselves for the map. */
  figuren: tabelle<Figuren>(
    { einwilligung: 0, alle: {}, verlauf: [], gespeichert: [], gezaehlt: { n: 0, bis: 0 } },
    { wessen: { $: 'eigen' }, dateien: ['alle.#'] },
  ),
  /** By member: in which square the clouds of this hour count them, and into how many they have come today. */
  gezaehlt: tabelle({ zelle: '', wechsel: 0 }, { wessen: { $: 'intern' }, fluechtig: true }),
  /** Of which hour that is. */
  bildVon: wert(0, { wessen: {}, fluechtig: true }),
  /** In which chat a place was sent. */
  orte: tabelle<string>('', { wessen: {} }),
  /** By reader: what the addresses of their maps are made of, which nobody knows. */
  leser: tabelle<string>('', { wessen: { $: 'zugang' } }),
}

export const map: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende', 'geloescht'),
    /** All friends are others now: the member chooses anew who sees them. */
    vereint:
      (zustand, { mit }) =>
      () => {
        if (freigabeLesen(zustand, mit).modus !== 'alle') return
        aufhoeren(freigabeVon(zustand, mit))
        mitteilen(zustand, mit, { art: 'konto.vereinen', ziel: '/karte' }, () =>
          t(
            'push.vereint_karte',
            'Du hast jetzt die Freunde aus beiden Konten. Wähle neu, wer dich auf der Karte sieht: Bis dahin sieht dich niemand.',
          ),
        )
      },
  },
  routen: [live, ortskarte, kacheln, freundekarte, avatar],
  demo: demoOrte,
  entwicklung,
  faellig: (zustand) => {
    liveBeenden(zustand)
    freigabenPruefen(zustand)
  },
}
