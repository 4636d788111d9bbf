import { TAG } from '../bremsen'
import { faelligesTun } from '../faellig'
import { probe } from '../probe'
import { ankreuzen } from '../rooms/angekreuzt'
import { jetzt, verstreichen } from '../uhr'
import { LEER } from './leer'
import type { Ereignis } from './typen'

const STUNDE = 3600_000

/** For tests: Tim has planned something for in three days; the others are in the same topic. */
export function geplant(eines: Partial<Ereignis> = {}) {
  const alle = probe()
  const { als, zustand, mitglied, lager } = alle
  for (const wer of ['tim', 'anna', 'ben', 'cleo']) {
    mitglied(wer, { geburtsdatum: '1990-01-01', funktionen: { erlebnis_sicherheit: true } })
    ankreuzen(zustand, wer, eines.raum ?? 'wandern')
  }
  zustand.experiences.erlebnisse.see = {
    ...{ ...structuredClone(LEER), titel: 'An den See', raum: 'wandern', gastgeber: 'tim', plaetze: 2 },
    ...{ start: jetzt() + 3 * TAG, ende: jetzt() + 3 * TAG + 3 * STUNDE, seit: jetzt() },
    ...eines,
  }
  const tun = (wer: string, was: string, inhalt?: unknown, method = 'POST') =>
    als(wer)(method, `/me/erlebnisse/see/${was}`, inhalt)
  return {
    ...alle,
    tun,
    mitmachen: async (wer: string, inhalt = {}) => {
      const { status, daten } = await tun(wer, 'teilnehmen', inhalt)
      return status === 200 ? daten.ich : status
    },
    ich: async (wer: string) => (await als(wer)('GET', '/me/erlebnisse/see')).daten.ich,
    spaeter: (ms: number) => {
      verstreichen(ms)
      faelligesTun(lager)
    },
    gehoert: (wer: string) =>
      Object.values(zustand.push.glocke).flatMap(({ an, art }) =>
        an === wer ? [art.slice('erlebnis.'.length)] : [],
      ),
    mails: () => zustand.auth.ausgang.map(({ an }) => an),
  }
}
