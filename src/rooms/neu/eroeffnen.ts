import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import type { Einmal } from '@/shell/daten/useEinmal'
import type { AehnlicherRaum, Aehnlichkeit, Kundenraeume, Raumthema } from '../typen'

export interface Entwurf {
  name: string
  thema: string
  unterthema: string
  art: 'privat' | 'offen'
  beschreibung: string
  regeln_ok: boolean
}

/** Rooms that the member could join instead: the very same one, or some that are like it. */
export type Angebot = { doppelt: AehnlicherRaum } | { aehnliche: AehnlicherRaum[] }

interface Eroeffnet {
  id: string
  name: string
  freigabe?: string
}

export const aehnlichPfad = ({ thema, unterthema, name }: Pick<Entwurf, 'thema' | 'unterthema' | 'name'>) =>
  pfad`/me/kunden-raeume/aehnlich?thema=${thema}&unterthema=${unterthema}&name=${name.trim()}`

/** A room for all is offered the one that it would repeat; a private one also what is merely like it. */
function angebotFuer(
  art: Entwurf['art'],
  { doppelt, raeume = [] }: Pick<Aehnlichkeit, 'doppelt' | 'raeume'>,
  abgelehnt = false,
): Angebot | undefined {
  if (art === 'offen' && doppelt) return { doppelt }
  return raeume.length && (art === 'privat' || abgelehnt) ? { aehnliche: raeume } : undefined
}

/** What an earlier try has left: nobody can delete a second room. */
async function schonDa({ name, thema, art }: Entwurf): Promise<Eroeffnet | undefined> {
  const { meine = [] } = await api<Kundenraeume>('/me/kunden-raeume')
  const dieser = meine.find(
    (einer) =>
      einer.rolle === 'gastgeber' && einer.name === name && einer.thema === thema && einer.art === art,
  )
  return dieser && { ...dieser, ...(art === 'offen' && { freigabe: 'wartet' }) }
}

/** Opens the room, or answers with others that are there already. */
export async function eroeffnen(
  entwurf: Entwurf,
  trotzdem: boolean,
  einmal: Einmal,
): Promise<Eroeffnet | Angebot> {
  const nachsehen = () => api<Aehnlichkeit>(aehnlichPfad(entwurf))
  const angebot = trotzdem ? undefined : angebotFuer(entwurf.art, await nachsehen())
  if (angebot) return angebot
  const { name, beschreibung } = entwurf
  const felder = { ...entwurf, name: name.trim(), beschreibung: beschreibung.trim(), trotzdem }
  try {
    return await einmal(
      JSON.stringify(felder),
      (nummer) => api<Eroeffnet>('/me/kunden-raeume', 'POST', felder, { name: nummer }),
      () => schonDa(felder),
    )
  } catch (grund) {
    if (trotzdem || !(grund instanceof ApiFehler) || grund.status !== 409) throw grund
    // Somebody was faster.
    const inzwischen = await nachsehen().catch(() => undefined)
    const dieses = inzwischen && angebotFuer(entwurf.art, inzwischen, true)
    if (dieses) return dieses
    throw grund
  }
}

export const istFertig = ({ name, regeln_ok, unterthema }: Entwurf, thema?: Raumthema): boolean =>
  name.trim().length >= 2 &&
  regeln_ok &&
  thema !== undefined &&
  (!thema.unterthema_pflicht || unterthema !== '')
