import { html } from 'hono/html'
import { TAG } from '../bremsen'
import { KEIN_ABO } from '../kalenderabo'
import { demoCodes } from '../saat/codes'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { tagUm } from '../tage'
import { nichts } from '../trennung'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import { bereich } from './bereich/bereich'
import { gewinnen } from './betriebe/gewinnen'
import type { Kontakt } from './betriebe/kontakte'
import { liste } from './betriebe/liste'
import { werden } from './betriebe/werden'
import { einladung } from './einladung'
import { einstieg } from './einstieg'
import { erinnern } from './kalender/erinnern'
import { plaetzeAufgeben } from './kalender/incentives'
import { kalender } from './kalender/kalender'
import { portal } from './portal/portal'
import { type Problem, problemeZeigen, problemRouten } from './portal/probleme'
import { start } from './portal/start'
import { vertrag } from './portal/vertrag'
import { promoterlinks } from './promoterlinks'
import { type Restbetrag, restbetraegeZeigen, restbetragHalten, restbetragRouten } from './rolle/restbetrag'
import { spiel } from './spiel/spiel'
import type { Einstieg } from './typen'
import { eingeladeneZeigen, vorteile, vorteileRouten } from './vorteile'
import type { Zahlung } from './zahlung'

const tabellen = {
  /** The member that each code belongs to: friends' codes, and promoters'. */
  codes: {
    f: tabelle<string>('', { wessen: { '': 'intern' } }),
    p: tabelle<string>('', { wessen: { '': 'intern' } }),
  },
  /** Where new members stand on their way in; whoever was here before has no record. */
  einstiege: tabelle<Einstieg>({ schritte: {} }, { wessen: { $: 'eigen' } }),
  /** Who pays for the app, or has. */
  zahlende: tabelle<Zahlung>({ seit: 0 }, { wessen: { $: 'eigen' } }),
  /** How often a promoter's link was opened. */
  klicks: tabelle({ n: 0 }, { wessen: { $: 'eigen' } }),
  /** Who is in the contest of a month. */
  wettbewerb: tabelle<{ leute: Record<string, number> }>({ leute: {} }, { wessen: { 'leute.#': 'eigen' } }),
  /** Who has a place in the incentive of a quarter. */
  incentives: tabelle<{ leute: Record<string, number> }>({ leute: {} }, { wessen: { 'leute.#': 'eigen' } }),
  /** What promoters have been reminded of, and in which hour we last looked. */
  erinnert: tabelle({ wann: 0 }, { wessen: {} }),
  geschaut: wert({ stunde: 0 }, { wessen: {}, fluechtig: true }),
  /** The promoters' calendars. */
  feeds: tabelle(KEIN_ABO, { wessen: { $: 'zugang' } }),
  /** What members guess in a month's game. */
  schaetzungen: tabelle<{ leute: Record<string, string> }>({ leute: {} }, { wessen: { 'leute.#': 'eigen' } }),
  /** What promoters have reported as broken. */
  probleme: tabelle<Problem>({ von: '', text: '', wann: 0 }, { wessen: { von: 'eigen' } }),
  /** The businesses that promoters are after. */
  kontakte: tabelle<Kontakt>(
    { von: '', name: '', ort: '', stufe: 'angesprochen', erinnern: '' },
    { wessen: { von: 'eigen' } },
  ),
  /** Where those were paid who have deleted their account, and what they still get. */
  restbetraege: tabelle<Restbetrag>(
    { name: '', strasse: '', ort: '', iban: '', letzter_monat: 0, dieser_monat: 0 },
    { wessen: {} },
  ),
  /** Codes that a search gave out: they name the member, and open nothing. */
  suchcodes: tabelle<string>('', { wessen: { '': 'intern' } }),
}

export const promoter: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet'),
    geloescht: (zustand, { wer }) => restbetragHalten(zustand, wer),
    promoterende: (zustand, { wer }) => plaetzeAufgeben(zustand, wer),
    // Whoever had an account before is not led in once more.
    vereint: ({ promoter }, { wer }) => void delete promoter.einstiege[wer],
  },
  routen: [
    einladung,
    einstieg,
    vorteile,
    promoterlinks,
    bereich,
    kalender,
    start,
    portal,
    vertrag,
    spiel,
    gewinnen,
    liste,
    werden,
  ],
  faellig: erinnern,
  demo: ({ promoter, mitglieder }) => {
    Object.assign(promoter.codes, demoCodes())
    promoter.einstiege.samuel = { schritte: {} }
    const von = 'elif'
    for (const [wer, tage] of Object.entries({ tim: 40, aaron: 3, celine: 1 })) {
      const kunde = mitglieder[wer]
      const seit = jetzt() - tage * TAG
      if (kunde)
        kunde.einlader = { mitglied: von, art: 'p', kanal: null, freund: false, ueberstimmt: null, seit }
    }
    promoter.zahlende.tim = { seit: jetzt() - 2 * TAG }
    promoter.kontakte.roesterei = {
      von,
      name: 'Rösterei Moosrain',
      ort: 'Thun',
      stufe: 'interessiert',
      erinnern: tagUm(),
    }
    promoter.kontakte.kegelbahn = {
      von,
      name: 'Kegelbahn Sternen',
      ort: 'Biel',
      stufe: 'angesprochen',
      erinnern: '',
    }
  },
  entwicklung: {
    routen: modul().route('/', vorteileRouten).route('/', problemRouten).route('/', restbetragRouten),
    zeigen: (c) => html`${problemeZeigen(c)}${restbetraegeZeigen(c)}${eingeladeneZeigen(c)}`,
  },
}
