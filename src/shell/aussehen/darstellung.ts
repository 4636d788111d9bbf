import { useSyncExternalStore } from 'react'
import { lesen, loeschen, schreiben } from '@/platform/speicher'
import { api, apiForm } from '../daten/api'
import { bildName, dateiForm } from '../daten/dateiForm'
import { hoererkreis } from '../daten/hoererkreis'
import { pfad } from '../daten/pfad'
import type { Thema } from '../thema'
import type { Darstellung, DarstellungAenderung, Wirksam } from '../typen'

const SCHLUESSEL = 'velun_darstellung'

let wirksam: Wirksam | null = null
let stand: Darstellung | null = null
let geraetGelesen = false
const { hoeren, melden } = hoererkreis()

export const aktuellerStand = (): Darstellung | null => stand

/** Tells of every change of the effective appearance until the returned function is called. */
export const darstellungHoeren = (neuer: (wirksam: Wirksam | null) => void) => hoeren(() => neuer(wirksam))

function behalten(neu: Wirksam | null): void {
  wirksam = neu
  melden()
  const gespeichert = neu ? schreiben(SCHLUESSEL, JSON.stringify(neu)) : loeschen(SCHLUESSEL)
  gespeichert.catch(() => undefined)
}

function uebernehmen(neu: Darstellung): Darstellung {
  stand = neu
  behalten(neu.wirksam ?? null)
  return neu
}

/** The appearance of the last run, until the back end's own is there. */
export async function darstellungLokal(): Promise<Wirksam | null> {
  if (geraetGelesen) return wirksam
  geraetGelesen = true
  try {
    const text = await lesen(SCHLUESSEL)
    if (text && !wirksam && !stand) {
      wirksam = JSON.parse(text)
      melden()
    }
  } catch {
    // Unreadable counts as none.
  }
  return wirksam
}

/** With the feature off the account's appearance is forgotten. */
export async function darstellungLaden(an: boolean): Promise<Darstellung | null> {
  if (an) return uebernehmen(await api<Darstellung>('/me/darstellung'))
  stand = null
  if (wirksam) behalten(null)
  return null
}

export const darstellungSetzen = async (felder: DarstellungAenderung): Promise<Darstellung> =>
  uebernehmen(await api<Darstellung>('/me/darstellung', 'PUT', felder))

/** Tells the back end of a theme chosen in the app, once the account's appearance is loaded. */
export function modusMelden(modus: Thema): void {
  if (!stand) return
  darstellungSetzen({ modus }).catch((fehler: Error) =>
    console.warn('Darstellung: Modus nicht gespeichert —', fehler.message),
  )
}

const bildPfad = (chat: string) => (chat ? pfad`/me/darstellung/bild?chat=${chat}` : '/me/darstellung/bild')

interface Bild {
  uri: string
  mimeType?: string
  fileName?: string | null
}

/** Uploads a chat background: of the account, or of one chat, whose own record is then the answer. */
export async function fotoHoch(bild: Bild, chat = ''): Promise<Darstellung> {
  const typ = bild.mimeType || 'image/jpeg'
  const form = await dateiForm({ uri: bild.uri, name: bild.fileName || bildName('hintergrund', typ), typ })
  const antwort = await apiForm<Darstellung>(bildPfad(chat), form)
  return chat ? antwort : uebernehmen(antwort)
}

export async function fotoWeg(chat = ''): Promise<Darstellung> {
  const antwort = await api<Darstellung>(bildPfad(chat), 'DELETE')
  return chat ? antwort : uebernehmen(antwort)
}

export const useDarstellung = (): Wirksam | null => useSyncExternalStore(hoeren, () => wirksam)

/** A chat text's size in the member's chosen scale. */
export const schrift = (groesse: number, mit: Wirksam | null): number =>
  Math.round(groesse * (mit?.schrift_faktor || 1))
