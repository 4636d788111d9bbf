import { LEER } from '../experiences/leer'
import type { Ereignis } from '../experiences/typen'
import { hash } from '../kennung'
import type { probe } from '../probe'
import { LEERE_RUNDE } from '../rooms/runden/runde'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { bald, leas, vorhin } from './worte'

type Hier = ReturnType<typeof probe>

/** What Lea has asked others and waits for, and what they count on. */
export async function wartendes(hier: Hier): Promise<void> {
  einladungen(hier)
  anRuth(hier)
  tisch(hier.zustand)
  await hier.als('lea')('POST', '/me/chats/lea-noah/beilage', { art: 'erlebnis', erlebnis_id: 'kino' })
}

const vonLea = (mit: Partial<Ereignis>): Ereignis => ({
  ...{ ...structuredClone(LEER), raum: 'wandern', gastgeber: 'lea', plaetze: 3 },
  ...{ seit: vorhin(), start: bald(), ende: bald() + 3_600_000, ...mit },
})

/** A room, plans and a call, into which her friends may come; Vera does. */
function einladungen({ zustand, chat }: Hier): void {
  chat(['lea'], { id: 'k_99', art: 'gruppe', raum: 'wandern', name: leas('geladen_raum') })
  const eingeladen = { noah: 'lea', vera: 'lea' }
  zustand.runden.runden.k_99 = { ...structuredClone(LEERE_RUNDE), gastgeber: ['lea'], eingeladen }
  const { erlebnisse } = zustand.experiences
  erlebnisse.essen = vonLea({
    ...{ titel: leas('geladen_plan'), nurGeladene: true },
    eingeladen: { noah: { von: ['lea'] }, vera: { von: ['lea'] } },
    leute: { vera: { stand: 'dabei', zeigen: true } },
  })
  erlebnisse.kino = vonLea({ titel: leas('gesandt_plan'), nurGeladene: true })
  const gerufen = { status: 'klingelt', gerufen: jetzt(), von: 'lea' } as const
  zustand.calls.gruppenanrufe.link = {
    ...{ id: 'link', von: 'lea', video: false, beginn: vorhin(), bis: bald() },
    leute: { lea: { status: 'drin' }, vera: gerufen },
  }
}

/**
 * Lea would like to be friends with Ruth, to write and to meet. Ruth has been at her party, and has a safety net until she
 * is home; and she has typed Lea's number into her own account.
 */
function anRuth({ zustand, anfrage }: Hier): void {
  zustand.friends.freundschaften.ruth = { von: 'lea', an: 'ruth', gefragt: vorhin(), eng: [] }
  anfrage('lea', 'ruth', { text: leas('anfrage_worte') })
  zustand.discover.antworten.lea = { ruth: { art: 'ja', wann: vorhin() } }
  zustand.experiences.erlebnisse.party = vonLea({
    ...{ titel: leas('party_plan'), start: vorhin() - 3_600_000, ende: bald() },
    leute: { ruth: { stand: 'dabei', zeigen: true } },
    sicher: { ruth: { an: true, email: 'mia@velun.example', mail: true } },
  })
  const beide = { wer: 'ruth', anderes: 'lea' }
  zustand.einkonto.angebote[hash('angebot-ruth')] = { ...beide, code: false, bis: bald() }
}

/** Where Noah and Mia meet her. */
function tisch({ partner }: Zustand): void {
  partner.betriebe.bar = {
    name: 'Bar',
    hauptsparte: 'bar',
    kategorie: 'bar',
    ort: 'Wil',
    punkt: [47.46, 9.05],
    zone: 'Europe/Zurich',
    zeiten: [],
    leistungen: [],
    aktionen: [],
    fotos: 0,
    sterne: { summe: 0, anzahl: 0 },
    abgesagt: {},
    token: 'bar',
    email: 'bar@velun.example',
    ohneRaum: {},
    gezeigt: 0,
    angesehen: 0,
  }
  partner.buchungen.tisch = {
    von: 'lea',
    betrieb: 'bar',
    erlebnis: 'treffen',
    slot: 'abend',
    start: bald(),
    start_lokal: '',
    personen: 3,
    nachricht: '',
    antwort: leas('tisch_antwort'),
    status: 'bestaetigt',
    erschienen: false,
    seit: vorhin(),
  }
}
