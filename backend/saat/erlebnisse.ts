import { MINUTE, TAG } from '../bremsen'
import { LEER } from '../experiences/leer'
import type { Ereignis } from '../experiences/typen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const BERN: Ereignis['punkt'] = [46.95, 7.45]
const THUN: Ereignis['punkt'] = [46.76, 7.63]
const ZUERICH: Ereignis['punkt'] = [47.38, 8.54]
const BASEL: Ereignis['punkt'] = [47.56, 7.59]
const LUZERN: Ereignis['punkt'] = [47.05, 8.31]

type Treffen = Pick<Ereignis, 'titel' | 'raum' | 'punkt' | 'treffpunkt' | 'plaetze'> &
  Partial<Ereignis> & { inTagen: number; uhr: number }

const TREFFEN: Treffen[] = [
  {
    titel: 'Sonnenaufgang auf dem Gurten',
    raum: 'wandern',
    art: 'tour',
    gastgeber: 'tim',
    punkt: BERN,
    treffpunkt: 'Gurtenbahn, Talstation',
    plaetze: 8,
    inTagen: 4,
    uhr: 6,
  },
  {
    titel: 'Jass für Anfänger',
    raum: 'jassen',
    gastgeber: 'stefan',
    punkt: BERN,
    treffpunkt: 'Restaurant Beaulieu',
    plaetze: 4,
    inTagen: 2,
    uhr: 19,
  },
  {
    titel: 'Kochen mit dem, was da ist',
    raum: 'kochen',
    gastgeber: 'fatima',
    teilnahme: 'anfrage',
    kosten: { betrag: 12.5 },
    punkt: BERN,
    treffpunkt: 'Quartierküche Länggasse',
    plaetze: 6,
    inTagen: 5,
    uhr: 18,
  },
  {
    titel: 'Brettspiele bis Mitternacht',
    raum: 'brettspiele',
    gastgeber: 'beni',
    punkt: BASEL,
    treffpunkt: 'Gundeldinger Feld',
    plaetze: 10,
    inTagen: 3,
    uhr: 19,
  },
  {
    titel: 'Abendrunde um den Zürichsee',
    raum: 'velo',
    art: 'tour',
    gastgeber: 'jasmin',
    punkt: ZUERICH,
    treffpunkt: 'Hafen Enge',
    plaetze: 6,
    inTagen: 6,
    uhr: 17,
  },
  {
    titel: 'Drachen steigen lassen',
    raum: 'familien',
    gastgeber: 'mara',
    kindertauglich: true,
    punkt: LUZERN,
    treffpunkt: 'Ufschötti',
    plaetze: 20,
    inTagen: 8,
    uhr: 14,
  },
  {
    titel: 'Erstes Treffen ohne Handy',
    raum: 'dating_fest',
    art: 'dating_treffen',
    gastgeber: 'florian',
    teilnahme: 'anfrage',
    punkt: BERN,
    treffpunkt: 'Kleine Schanze',
    plaetze: 12,
    inTagen: 7,
    uhr: 18,
  },
  {
    titel: 'Lesen im Park',
    raum: 'freundschaft',
    gastgeber: 'hanna',
    punkt: BERN,
    treffpunkt: 'Rosengarten',
    plaetze: 15,
    inTagen: 1,
    uhr: 17,
  },
  {
    titel: 'Vögel vor dem Frühstück',
    raum: 'natur_tiere',
    gastgeber: 'oliver',
    kindertauglich: true,
    punkt: LUZERN,
    treffpunkt: 'Bahnhof Reussegg',
    plaetze: 7,
    inTagen: 9,
    uhr: 6,
  },
  {
    titel: 'Willkommen in Bern',
    raum: 'freundschaft',
    art: 'velun_treffen',
    punkt: BERN,
    treffpunkt: 'Münsterplattform',
    plaetze: 30,
    inTagen: 10,
    uhr: 18,
  },
  {
    titel: 'Klettern für alle',
    raum: 'sport',
    betrieb: 'kletterei',
    kosten: { betrag: 20 },
    punkt: BERN,
    treffpunkt: 'Kletterei am Güterbahnhof',
    plaetze: 10,
    inTagen: 3,
    uhr: 18,
  },
  {
    titel: 'Kurzfilme und Popcorn',
    raum: 'theater_kino',
    betrieb: 'kino_rosa',
    punkt: BERN,
    treffpunkt: 'Kino Rosa',
    plaetze: 24,
    inTagen: 5,
    uhr: 20,
  },
  {
    titel: 'Salsa, erste Schritte',
    raum: 'ausgang',
    betrieb: 'tanzwerk',
    kosten: { betrag: null, text: 'Kollekte' },
    punkt: ZUERICH,
    treffpunkt: 'Tanzwerk',
    plaetze: 16,
    inTagen: 4,
    uhr: 19,
  },
  {
    titel: 'Fondue am Wasser',
    raum: 'essen',
    betrieb: 'seeterrasse',
    kosten: { betrag: 32 },
    punkt: THUN,
    treffpunkt: 'Seeterrasse',
    plaetze: 12,
    inTagen: 6,
    uhr: 19,
  },
  {
    titel: 'Eine Schale für dich',
    raum: 'hobby',
    betrieb: 'toepferei',
    kosten: { betrag: 45 },
    punkt: ZUERICH,
    treffpunkt: 'Töpferei Drehmoment',
    plaetze: 8,
    inTagen: 11,
    uhr: 14,
  },
]

const STUNDE = 60 * MINUTE

/** After work, the day after tomorrow. */
export const schwimmzeit = (): number => jetzt() - (jetzt() % TAG) + 2 * TAG + 16 * STUNDE

/** Those who go have a chat already. */
const aareschwumm = (): Ereignis => ({
  ...structuredClone(LEER),
  titel: 'Aareschwumm ab Eichholz',
  text: 'Wir lassen uns bis zum Marzili treiben. Bring ein Tuch und einen wasserdichten Sack mit.',
  raum: 'sport',
  art: 'tour',
  gastgeber: 'lea',
  leute: { noah: { stand: 'dabei', zeigen: true }, chiara: { stand: 'dabei', zeigen: true } },
  punkt: [46.93, 7.455],
  genau: true,
  treffpunkt: 'Eichholz, beim grossen Baum',
  zwischenhalte: [
    { nr: 1, typ: 'halt', etappe: 1, name: 'Marzili', lat: 46.9405, lon: 7.4452 },
    {
      nr: 2,
      typ: 'ziel',
      etappe: 1,
      name: 'Café Lindenhof',
      lat: 46.9489,
      lon: 7.4412,
      partner_id: 'lindenhof',
    },
  ],
  plaetze: 6,
  start: schwimmzeit(),
  ende: schwimmzeit() + 2 * STUNDE,
  seit: jetzt() - TAG,
})

/** What the demo members and some businesses have planned. */
export function demoErlebnisse({ experiences, mitglieder }: Zustand): void {
  if (['lea', 'noah', 'chiara'].every((wer) => mitglieder[wer])) {
    experiences.erlebnisse.aareschwumm = aareschwumm()
  }
  const mitternacht = jetzt() - (jetzt() % TAG)
  TREFFEN.forEach(({ inTagen, uhr, ...treffen }, i) => {
    if (treffen.gastgeber && !mitglieder[treffen.gastgeber]) return
    const start = mitternacht + inTagen * TAG + (uhr - 1) * STUNDE
    experiences.erlebnisse[`treffen-${i}`] = {
      ...structuredClone(LEER),
      start,
      ende: start + 3 * STUNDE,
      seit: jetzt() - (i % 5) * TAG,
      ...treffen,
    }
  })
}
