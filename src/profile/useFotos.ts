import { useFocusEffect } from 'expo-router'
import { useCallback, useState } from 'react'
import { bildWaehlen } from '@/media/bildWaehlen'
import { api } from '@/shell/api'
import { fragen } from '@/shell/frage'
import { pfad } from '@/shell/pfad'
import { t } from '@/shell/texte'
import { useAendern } from '@/shell/useAendern'
import { useDaten } from '@/shell/useDaten'
import { useHochladen } from '@/shell/useHochladen'
import { ausschnittWeg, inPruefung, meldungZu, mitVorn, type Zuletzt } from './fotos'
import type { AusschnittErsetzt, FotoHochgeladen, ProfilFoto, VerifikationStand } from './typen'
import { useBefunde } from './useBefunde'

const PRUEFUNG_MS = 5000

interface Hoerer {
  /** Hears that there are other photos than before. */
  geaendert: () => void
  /** Hears the reply to each new photo. */
  angekommen: (antwort: FotoHochgeladen) => void
}

/** The own photos and what a tap does to them. */
export function useFotos({ geaendert, angekommen }: Hoerer) {
  const datensatz = useDaten<ProfilFoto[]>('/me/fotos', {
    alle: (fotos) => (fotos?.some(inPruefung) ? PRUEFUNG_MS : undefined),
  })
  const { stand: fotos = [], aendern, fehler } = useAendern('fotos', datensatz)
  const upload = useHochladen()
  const befunde = useBefunde()
  const [zuletzt, setZuletzt] = useState<Zuletzt>({})

  useFocusEffect(useCallback(() => () => setZuletzt({}), []))

  async function waehlen(kamera: boolean) {
    upload.setFehler('')
    try {
      const bild = await bildWaehlen({ kamera, aspect: [4, 5], quality: 0.85 })
      return bild && { ...bild, name: 'foto.jpg', typ: 'image/jpeg' }
    } catch (grund) {
      upload.setFehler((grund as Error).message)
      return null
    }
  }

  async function hinzufuegen() {
    const wo = await fragen({
      titel: t('app.foto_hinzu', 'Foto hinzufügen'),
      knoepfe: [
        { wahl: 'kamera', titel: t('app.kamera', 'Kamera') },
        { wahl: 'galerie', titel: t('app.galerie', 'Aus der Galerie') },
        { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    const datei = wo?.wahl ? await waehlen(wo.wahl === 'kamera') : null
    if (datei) upload.hochladen<FotoHochgeladen>({ weg: '/me/fotos', datei, fertig: neuesFoto })
  }

  async function neuesFoto(antwort: FotoHochgeladen) {
    await datensatz.neuLaden()
    if (!antwort.als_firmenlogo) {
      const { id, feedback, nach_vorn, verifikation_text } = antwort
      if (feedback || nach_vorn) befunde.merken(id, { ...feedback, nach_vorn })
      setZuletzt({ neu: id, text: verifikation_text })
    }
    geaendert()
    angekommen(antwort)
  }

  async function ausschnittErsetzen(id: string) {
    const datei = await waehlen(false)
    if (!datei) return
    upload.hochladen<AusschnittErsetzt>({
      weg: ausschnittWeg(id),
      method: 'PUT',
      datei,
      fertig: async ({ verifikation_text }) => {
        // What PIMO said was on the old picture.
        befunde.merken(id, {})
        await datensatz.neuLaden()
        setZuletzt({ text: verifikation_text })
      },
    })
  }

  async function nachVorne(id: string) {
    const geordnet = await aendern(
      async (stand) => {
        const ids = mitVorn(stand, id).map((foto) => foto.id)
        await api('/me/fotos/reihenfolge', 'PUT', { ids })
        return api<ProfilFoto[]>('/me/fotos')
      },
      (stand) => mitVorn(stand, id),
    )
    if (!geordnet) return
    const verifikation = await api<VerifikationStand>('/me/verifikation').catch(() => undefined)
    setZuletzt({ text: verifikation?.wechsel_text })
  }

  async function loeschen(id: string) {
    const antwort = await fragen({
      titel: t('app.foto_loeschen', 'Foto löschen?'),
      knoepfe: [
        { wahl: 'weg', titel: t('app.loeschen', 'Löschen'), art: 'gefahr' },
        { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (!antwort?.wahl) return
    const geloescht = await aendern(
      async () => {
        await api(pfad`/me/fotos/${id}`, 'DELETE')
        return api<ProfilFoto[]>('/me/fotos')
      },
      (stand) => stand.filter((foto) => foto.id !== id),
    )
    if (geloescht) geaendert()
  }

  return {
    fotos,
    meldung: meldungZu(fotos, zuletzt),
    fehler: [datensatz.fehler, fehler, upload.fehler],
    upload,
    ...befunde,
    hinzufuegen,
    ausschnittErsetzen,
    nachVorne,
    loeschen,
  }
}
