import { useIsFocused } from 'expo-router'
import { useCallback, useState } from 'react'
import { bildWaehlen } from '@/media/bild/bildWaehlen'
import type { Datei } from '@/platform/datei/dateiTeil'
import { useFokus } from '@/platform/useFokus'
import { useHochladen } from '@/shell/ausgang/useHochladen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { AusschnittErsetzt, FotoHochgeladen, ProfilFoto, VerifikationStand } from '../typen'
import { ausschnittWeg, FOTOS, inPruefung, meldungZu, mitVorn, type Zuletzt } from './fotos'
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
  const zuSehen = useIsFocused()
  const datensatz = useDaten<ProfilFoto[]>(FOTOS, {
    alle: (fotos) => (zuSehen && fotos?.some(inPruefung) ? PRUEFUNG_MS : undefined),
  })
  const { stand: fotos = [], aendern, fehler } = useAendern(datensatz)
  const upload = useHochladen<FotoHochgeladen & AusschnittErsetzt>('fotos', (antwort, weg) =>
    weg === FOTOS ? neuesFoto(antwort) : neuerAusschnitt(antwort, weg),
  )
  const befunde = useBefunde()
  const [zuletzt, setZuletzt] = useState<Zuletzt>({})

  useFokus(useCallback(() => () => setZuletzt({}), []))

  async function hinzufuegen() {
    const wo = await fragen({
      titel: t('app.foto_hinzu', 'Foto hinzufügen'),
      knoepfe: [
        { wahl: 'kamera', titel: t('app.kamera', 'Kamera'), art: 'leise', icon: 'camera-outline' },
        { wahl: 'galerie', titel: t('app.galerie', 'Aus der Galerie'), art: 'leise', icon: 'images-outline' },
        { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (!wo?.wahl) return
    const datei = fotoWaehlen(wo.wahl === 'kamera')
    upload.hochladen({ weg: FOTOS, datei })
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

  const ausschnittErsetzen = (id: string) =>
    upload.hochladen({ weg: ausschnittWeg(id), method: 'PUT', datei: fotoWaehlen() })

  async function neuerAusschnitt({ verifikation_text }: AusschnittErsetzt, weg: string) {
    // What PIMO said was on the old picture.
    const foto = fotos.find(({ id }) => ausschnittWeg(id) === weg)
    if (foto) befunde.merken(foto.id, {})
    await datensatz.neuLaden()
    setZuletzt({ text: verifikation_text })
    geaendert()
  }

  /** The list becomes what `wie` makes of it, as soon as the back end has done the same. */
  async function umstellen(
    wie: (stand: ProfilFoto[]) => ProfilFoto[],
    tun: (neu: ProfilFoto[]) => Promise<unknown>,
  ): Promise<boolean> {
    const getan = await aendern(async (stand) => {
      const neu = wie(stand)
      await tun(neu)
      return neu
    }, wie)
    // Another device may have changed the photos: from the old list no second try would succeed.
    if (!getan) datensatz.neuLaden()
    return getan
  }

  async function nachVorne(id: string) {
    const vorn = await umstellen(
      (stand) => mitVorn(stand, id),
      (neu) => api('/me/fotos/reihenfolge', 'PUT', { ids: neu.map((foto) => foto.id) }),
    )
    if (vorn) await neuesProfilbild()
  }

  /** Says what that means for the selfie. */
  async function neuesProfilbild() {
    geaendert()
    const verifikation = await api<VerifikationStand>('/me/verifikation').catch(() => undefined)
    setZuletzt({ text: verifikation?.wechsel_text })
  }

  async function loeschen(id: string) {
    if (!(await bestaetigen(t('app.foto_loeschen', 'Foto löschen?'), t('app.loeschen', 'Löschen')))) return
    const profilbild = fotos[0]?.id === id
    const weg = await umstellen(
      (stand) => stand.filter((foto) => foto.id !== id),
      () => api(pfad`/me/fotos/${id}`, 'DELETE'),
    )
    if (weg) await (profilbild ? neuesProfilbild() : geaendert())
  }

  return {
    geladen: datensatz.daten !== undefined,
    neuLaden: datensatz.neuLaden,
    fotos,
    /** The photo that came last in this visit. */
    neu: zuletzt.neu,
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

async function fotoWaehlen(kamera = false): Promise<Datei | null> {
  const bild = await bildWaehlen({ kamera, aspect: [4, 5], quality: 0.85 })
  return bild && { ...bild, name: 'foto.jpg', typ: 'image/jpeg' }
}
