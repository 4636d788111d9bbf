import type { Hauptsparte } from '../../../src/texts/kennungen/betriebe'
import { TAG } from '../../bremsen'
import { neueId } from '../../kennung'
import { ortstag, tagNach } from '../../partner/ortszeit'
import { slotsVon } from '../../partner/slots'
import type { Angebot, Betrieb } from '../../partner/typen'
import { rundeAendern } from '../../rooms/runden/runde'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { rundeAnlegen } from '../runden'
import { DEMOBETRIEBE, type Demobetrieb } from './liste'

const [WERKTAGS, WOCHENENDE, OHNE_MONTAG] = [
  [1, 2, 3, 4, 5],
  [6, 0],
  [2, 3, 4, 5, 6, 0],
]

type Muster = Pick<Betrieb, 'zeiten' | 'oeffnungszeiten'> & { leistungen: Angebot[] }

const fest = (preis_rappen: number, preis_einheit = 'person') => ({
  ...{ preis: 'fest', preis_rappen, waehrung: 'CHF', preis_einheit },
})

/** When businesses of a kind are open, and what one does there. */
const MUSTER: Record<Hauptsparte, Muster> = {
  gastro: {
    zeiten: [
      { tage: WERKTAGS, von: '11:30', bis: '22:30' },
      { tage: WOCHENENDE, von: '09:00', bis: '21:00' },
    ],
    oeffnungszeiten: 'Mo–Fr 11.30–22.30, Sa und So 9–21 Uhr',
    leistungen: [
      { id: 'tisch', titel: 'Tisch', plaetze: 16, minuten: 90 },
      { id: 'menu', titel: 'Menü für eine Gruppe', ...fest(4200), personen_min: 6, personen_max: 30 },
    ],
  },
  sport: {
    zeiten: [{ tage: OHNE_MONTAG, von: '10:00', bis: '20:00' }],
    oeffnungszeiten: 'Di–So 10–20 Uhr',
    leistungen: [
      { id: 'schnuppern', titel: 'Schnupperkurs', ...fest(3500), personen_max: 8, plaetze: 8, minuten: 120 },
      { id: 'halle', titel: 'Alles für euch allein', ...fest(18000, 'stunde'), personen_min: 10 },
    ],
  },
  erlebnis: {
    zeiten: [{ tage: OHNE_MONTAG, von: '09:00', bis: '18:00' }],
    oeffnungszeiten: 'Di–So 9–18 Uhr',
    leistungen: [
      {
        id: 'kurs',
        titel: 'Zwei Stunden mit Anleitung',
        ...fest(5500),
        personen_max: 8,
        plaetze: 8,
        minuten: 180,
      },
      {
        id: 'gruppe',
        titel: 'Ausflug für eine Gruppe',
        ...fest(39000, 'gruppe'),
        personen_min: 5,
        personen_max: 12,
      },
    ],
  },
  kultur: {
    zeiten: [{ tage: [3, 4, 5, 6], von: '18:00', bis: '22:00' }],
    oeffnungszeiten: 'Mi–Sa 18–22 Uhr',
    leistungen: [{ id: 'abend', titel: 'Abend', ...fest(1800), plaetze: 24, minuten: 120 }],
  },
  wellness: {
    zeiten: [{ tage: [0, 1, 2, 3, 4, 5, 6], von: '10:00', bis: '22:00' }],
    oeffnungszeiten: 'Täglich 10–22 Uhr',
    leistungen: [{ id: 'eintritt', titel: 'Eintritt', ...fest(2900), plaetze: 10, minuten: 180 }],
  },
  unterkunft: {
    zeiten: [],
    oeffnungszeiten: 'Anreise täglich 15–20 Uhr',
    leistungen: [
      { id: 'bett', titel: 'Bett mit Frühstück', ...fest(5800) },
      { id: 'haus', titel: 'Das ganze Haus', ...fest(95000, 'pauschal'), personen_min: 10, personen_max: 20 },
    ],
  },
  laden: {
    zeiten: [{ tage: [2, 3, 4, 5, 6], von: '10:00', bis: '18:00' }],
    oeffnungszeiten: 'Di–Sa 10–18 Uhr',
    leistungen: [{ id: 'platz', titel: 'Platz am Tisch', ...fest(0), plaetze: 6, minuten: 120 }],
  },
  dienstleistung: {
    zeiten: [],
    oeffnungszeiten: 'Mo–Fr 8–18 Uhr, Sa 9–16 Uhr',
    leistungen: [{ id: 'auftrag', titel: 'Nach Aufwand' }],
  },
  tiere: {
    zeiten: [{ tage: [3, 6, 0], von: '09:00', bis: '17:00' }],
    oeffnungszeiten: 'Mi, Sa und So 9–17 Uhr',
    leistungen: [
      { id: 'stunde', titel: 'Eine Stunde mit den Tieren', ...fest(2400), personen_max: 6, plaetze: 6 },
    ],
  },
}

/** Partner businesses all over the country, and what Lea has planned at some of them. */
export function demoBetriebe(zustand: Zustand): void {
  DEMOBETRIEBE.forEach((einer, i) => {
    zustand.partner.betriebe[einer.id] = alsBetrieb(einer, i)
  })
  const { lindenhof, spielkiste, segelschule, flon_quiz } = zustand.partner.betriebe
  if (lindenhof) lindenhof.links = [{ art: 'speisekarte', url: 'https://lindenhof.example/karte' }]
  if (segelschule) Object.assign(segelschule, { buchen_url: 'https://seewind.example/buchen', film: true })
  if (flon_quiz) {
    const zeiten = [{ tage: OHNE_MONTAG, von: '18:00', bis: '02:00' }]
    Object.assign(flon_quiz, { zeiten, oeffnungszeiten: 'Di–So 18–2 Uhr' })
  }
  if (spielkiste) {
    rundeAnlegen(zustand, {
      id: 'k_spielkiste',
      art: 'gruppe',
      raum: 'brettspiele',
      leute: ['beni', 'elif', 'stefan'].filter((wer) => zustand.mitglieder[wer]),
      name: 'Stammtisch der Spielkiste',
      vor: 20 * 3600_000,
      worte: [['stefan', 'Am Donnerstag packen wir das neue Spiel mit den Inseln aus.']],
    })
    rundeAendern(zustand, { id: 'k_spielkiste' }).beschreibung = 'Neues aus dem Laden, und wer mitspielt.'
    spielkiste.raum = 'k_spielkiste'
  }
  if (zustand.mitglieder.lea) leasPlaene(zustand)
}

function alsBetrieb({ art, punkt, angebot, ...worte }: Demobetrieb, i: number): Betrieb {
  const [hauptsparte, kategorie] = art
  const bis = tagNach(ortstag(jetzt(), 'Europe/Zurich'), 14)
  return {
    ...structuredClone(MUSTER[hauptsparte]),
    ...worte,
    ...{ hauptsparte, kategorie, punkt, zone: 'Europe/Zurich', fotos: 2 },
    ...(angebot && { angebot, angebot_bis: bis }),
    aktionen: angebot ? [{ id: 'woche', titel: angebot, bis }] : [],
    sterne: { summe: 78 + (i % 7), anzahl: 17 + (i % 3) },
    website: `https://${worte.id.replaceAll('_', '-')}.example`,
    email: `hallo@${worte.id.replaceAll('_', '-')}.example`,
    token: neueId() + neueId(),
    ...{ abgesagt: {}, ohneRaum: {}, gezeigt: 0, angesehen: 0 },
  }
}

function leasPlaene(zustand: Zustand): void {
  const { betriebe, buchungen, anfragen } = zustand.partner
  const tisch = betriebe.lindenhof && slotsVon(zustand, 'lindenhof', betriebe.lindenhof)[9]
  if (tisch) {
    buchungen['lea-tisch'] = {
      ...{
        von: 'lea',
        betrieb: 'lindenhof',
        slot: tisch.id,
        start: tisch.wann,
        start_lokal: tisch.start_lokal,
      },
      ...{ personen: 4, nachricht: 'Gern am Fenster.', status: 'bestaetigt', erschienen: false },
      ...{ antwort: 'Der Fenstertisch ist für euch.', seit: jetzt() - TAG },
    }
  }
  const heute = ortstag(jetzt(), 'Europe/Zurich')
  anfragen['lea-huette'] = {
    ...{
      von: 'lea',
      betrieb: 'pilatus_huette',
      datum: tagNach(heute, 9),
      zeit: '',
      personen: 8,
      status: 'offen',
    },
    ...{ nachricht: 'Wir kommen zu Fuss herauf.', seit: jetzt() - TAG },
    antwort: 'An diesem Abend sind wir voll. Am Tag danach hätten wir Platz.',
    vorschlag: { datum: tagNach(heute, 10), zeit: '17:00' },
  }
}
