import { aktivitaet, aktivitaetStarten, aktivitaetStoppen } from '@/platform/standort/aktivitaet'
import { darfOrten, nurUngefaehr, stelle } from '@/platform/standort/stelle'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { teilt } from '../freigabe/teilt'
import type { Freigabe } from '../typen'
import { ruheBeenden, ruhen } from './ruhe'
import { type Halt, messpunkt, tempo } from './tempo'

/** A place less sure than this says nothing, in metres. */
const GENAU_M = 1000

/** No two reports follow each other faster: the open map and the app itself both make them. */
const ABSTAND_MS = 50_000

/** The back end's word for: they don't share. */
const ABGELEHNT = [403, 404, 409]

type Meldung = 'aus' | 'zu_frueh' | 'keine_erlaubnis' | 'ungenau' | 'nur_ungefaehr' | 'gesendet'

/** What this run knows of the member's way; another account begins anew. */
let weg: { token: string; gemeldet: number; laeuft: boolean; vorher?: Halt } = {
  token: '',
  gemeldet: 0,
  laeuft: false,
}

/**
 * Tells friends where the member is, if the record says that they share. With `fragen` the system may ask them for the
 * place. A call that fails, fails here too.
 */
export async function standortMelden(token: string, freigabe: Freigabe, fragen: boolean): Promise<Meldung> {
  if (!teilt(freigabe)) return 'aus'
  // The next report tells what it finds.
  if (freigabe.bewegung) aktivitaetStarten(fragen)
  else aktivitaetStoppen()
  if (weg.token !== token) weg = { token, gemeldet: 0, laeuft: false }
  const mein = weg
  if (mein.laeuft || Date.now() - mein.gemeldet < ABSTAND_MS) return 'zu_frueh'
  mein.laeuft = true
  try {
    if (!(await darfOrten(fragen))) return 'keine_erlaubnis'
    const da = await stelle()
    if (da.genauigkeit === undefined || da.genauigkeit > GENAU_M) {
      return (await nurUngefaehr()) ? 'nur_ungefaehr' : 'ungenau'
    }
    const hier = { ...da, um: Date.now() }
    const bewegung = tempo(hier, mein.vorher)
    mein.vorher = messpunkt(hier, mein.vorher)
    const ort = { lat: da.lat, lon: da.lng, genauigkeit_m: Math.round(da.genauigkeit) }
    // Under the account that it was taken for, whoever is signed in by now.
    await api(
      '/me/karte/standort',
      'POST',
      {
        ...ort,
        ...(freigabe.bewegung && { ...bewegung, aktivitaet: aktivitaet() }),
        quelle: 'karte',
        geraet: 'app',
      },
      { token },
    )
    mein.gemeldet = Date.now()
    ruheBeenden()
    return 'gesendet'
  } catch (grund) {
    if (!(grund instanceof ApiFehler) || !ABGELEHNT.includes(grund.status)) throw grund
    ruhen(token)
    aktivitaetStoppen()
    return 'aus'
  } finally {
    mein.laeuft = false
  }
}

/** The next report may go at once: a share has just begun. */
export function gleichMelden(): void {
  weg.gemeldet = 0
  ruheBeenden()
}
