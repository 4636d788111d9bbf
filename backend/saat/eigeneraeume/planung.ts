import { MINUTE, TAG } from '../../bremsen'
import { LEER } from '../../experiences/leer'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

const STUNDE = 60 * MINUTE

/** The card players look for their next evening, have one before them, and vote about what to eat. */
export function demoPlanung({ chats, planen, experiences }: Zustand): void {
  const chat = 'k_jassrunde'
  if (!chats.chats[chat]) return
  const abends = (inTagen: number) => jetzt() - (jetzt() % TAG) + inTagen * TAG + 17 * STUNDE
  planen.anlaesse.jassabend = {
    ...{ chat, von: 'samuel', seit: jetzt() - 5 * STUNDE, frist: jetzt() + 43 * STUNDE },
    titel: 'Jassabend mit Fondue',
    text: 'Zwei Tische, danach wird gerührt.',
    ...{ mindestens: 4, plaetze: 10, termine: [abends(6), abends(8), abends(13)] },
    orte: [{ name: 'Quartierküche Länggasse' }, { name: 'Bei Samuel, Gesellschaftsstrasse' }],
    stimmen: {
      samuel: { termine: { 0: 'ja', 1: 'ja', 2: 'vielleicht' }, ort: 0 },
      nina: { termine: { 0: 'nein', 1: 'ja', 2: 'ja' }, ort: 1 },
      tim: { termine: { 0: 'vielleicht', 1: 'ja', 2: 'nein' } },
      ruth: { termine: { 0: 'ja', 1: 'ja', 2: 'ja' }, ort: 0 },
    },
  }
  planen.umfragen.dessert = {
    ...{ chat, von: 'celine', endet: jetzt() + 20 * STUNDE },
    frage: 'Was gibt es nach dem Spielen?',
    antworten: ['Kuchen', 'Käse und Brot', 'Nur noch eine Runde'],
    stimmen: { celine: 0, tim: 1, jan: 2, ruth: 0 },
  }
  planen.umfragen.karten = {
    ...{ chat, von: 'ruth', endet: jetzt() - 2 * TAG },
    frage: 'Mit welchen Karten spielen wir?',
    antworten: ['Deutsche', 'Französische'],
    stimmen: { ruth: 0, lea: 0, samuel: 0, nina: 1, jan: 0, celine: 1 },
  }
  const start = abends(3)
  experiences.erlebnisse.turnier = {
    ...structuredClone(LEER),
    ...{ titel: 'Kleines Schieberturnier', raum: 'jassen', runde: chat, gastgeber: 'lea', plaetze: 10 },
    ...{ start, ende: start + 3 * STUNDE, seit: jetzt() - TAG, treffpunkt: 'Restaurant Beaulieu' },
    ...{ punkt: [46.957, 7.433], genau: true },
    leute: { samuel: { stand: 'dabei', zeigen: true }, elif: { stand: 'dabei', zeigen: true } },
  }
}
