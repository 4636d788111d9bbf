import type { Datei } from '@/platform/datei/dateiTeil'
import { api, apiForm } from '../daten/api'
import { bildName, dateiForm } from '../daten/senden/dateiForm'
import type { Darstellung as Antwort } from '../typen'
import { type Darstellung, sichern } from './darstellung'

const FOTO = '/me/darstellung/bild'

export async function hintergrundHoch<T>(weg: string, bild: Datei): Promise<T> {
  const name = bild.name || bildName('hintergrund', bild.typ)
  return apiForm<T>(weg, await dateiForm({ ...bild, name }))
}

/** The member's photo becomes the background of all their chats, once it has been looked at. */
export const fotoHoch = (bild: Datei): Promise<Darstellung> => sichern(() => hintergrundHoch(FOTO, bild))

export const fotoWeg = (): Promise<Darstellung> => sichern(() => api<Antwort>(FOTO, 'DELETE'))
