import { useState } from 'react'
import { verkleinert } from '@/media/bild/verkleinert'
import { medienAus } from '@/media/senden/medienWaehlen'
import { api, apiForm } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { dateiForm } from '@/shell/daten/senden/dateiForm'
import { useTun } from '@/shell/daten/useTun'
import { fragen } from '@/shell/fragen/frage'
import { meldenWaehlen } from '@/shell/fragen/melden'
import { angabe, t } from '@/shell/texte'
import { fotoMenue } from './fotoMenue'
import type { Album, Albumfoto, Hinzugefuegt } from './typen'

const HOECHSTENS = 10
const QUALITAET = 0.85

/** What a member does with the photos of an album. */
export function useAlbum(erlebnis: string, album: Album, laden: () => Promise<unknown>) {
  const { tu, laeuft, fehler } = useTun()
  const [abgelehnt, setAbgelehnt] = useState<string[]>([])
  const [offen, setOffen] = useState<Albumfoto>()

  const aendern = (weg: string, method: 'PUT' | 'POST' | 'DELETE', body?: object) =>
    tu(async () => {
      setAbgelehnt([])
      try {
        await api(weg, method, body)
      } finally {
        // Also after a refusal: its owner may have taken it away meanwhile.
        await laden()
      }
    })

  async function antippen(foto: Albumfoto) {
    const weg = pfad`/me/album/${foto.id}`
    const antwort = await fragen(fotoMenue(foto, album))
    switch (antwort?.wahl) {
      case 'ansehen':
        return setOffen(foto)
      case 'raum':
      case 'zurueck':
        return aendern(`${weg}/raum`, 'PUT', { an: antwort.wahl === 'raum' })
      case 'nicht-zeigen':
        return aendern(`${weg}/nicht-zeigen`, 'PUT', { an: true })
      case 'loeschen':
      case 'entfernen':
        return aendern(weg, 'DELETE')
      case 'melden': {
        const grund = await meldenWaehlen(t('ent.melden', 'Melden'), true)
        return grund && aendern(`${weg}/melden`, 'POST', { grund, text: '' })
      }
    }
  }

  /** One after the other; each that is refused says why, and the next follows. */
  const dazulegen = (oeffentlich: boolean) =>
    tu(async () => {
      const bilder = await medienAus(false, ['images'], HOECHSTENS)
      if (!bilder?.length) return
      setAbgelehnt([])
      for (const [i, { uri, mimeType = 'image/jpeg', width, height }] of bilder.entries()) {
        const warum = await hochladen(
          await verkleinert(
            { uri, name: 'foto.jpg', typ: mimeType },
            { breite: width, hoehe: height },
            QUALITAET,
          ),
          oeffentlich,
        )
        const grund =
          warum && bilder.length > 1 ? angabe(t('ewa.bild_n', 'Foto {n}', { n: i + 1 }), warum) : warum
        if (grund) setAbgelehnt((bisher) => [...bisher, grund])
      }
      await laden()
    })

  async function hochladen(datei: Parameters<typeof dateiForm>[0], oeffentlich: boolean): Promise<string> {
    try {
      const form = await dateiForm(datei, { oeffentlich: String(oeffentlich) })
      const { status, reason } = await apiForm<Hinzugefuegt>(pfad`/me/erlebnisse/${erlebnis}/album`, form)
      if (status !== 'rejected') return ''
      return reason || t('ewa.abgelehnt', 'Dieses Foto geht nicht ins Album.')
    } catch (grund) {
      return (grund as Error).message
    }
  }

  return {
    antippen,
    dazulegen,
    wiederZeigen: (id: string) => aendern(pfad`/me/album/${id}/nicht-zeigen`, 'PUT', { an: false }),
    laeuft,
    fehler: fehler ? [fehler] : abgelehnt,
    offen,
    zu: () => setOffen(undefined),
  }
}
