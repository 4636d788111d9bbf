import { useState } from 'react'
import { bildWaehlen } from '@/media/bildWaehlen'
import { api } from '@/shell/api'
import { bildName } from '@/shell/dateiForm'
import { fragen } from '@/shell/frage'
import { t } from '@/shell/texte'
import { useDaten } from '@/shell/useDaten'
import { useHochladen } from '@/shell/useHochladen'
import type { FirmenlogoStand } from './typen'

/** The company logo, for accounts that may show one: all others have no `stand`. */
export function useFirmenlogo() {
  const { daten, fehler: nichtGeladen, ersetzen } = useDaten<FirmenlogoStand>('/me/firmenlogo')
  const { hochladen, laeuft, fehler, setFehler } = useHochladen()
  const [text, setText] = useState('')

  async function uebernehmen(neu: FirmenlogoStand, bestaetigung: string) {
    await ersetzen(() => neu)
    setText(bestaetigung)
  }

  async function waehlen() {
    setText('')
    const bild = await bildWaehlen({ quality: 0.9 }).catch(({ message }: Error) => setFehler(message))
    if (!bild) return
    hochladen<FirmenlogoStand>({
      weg: '/me/firmenlogo',
      datei: { ...bild, name: bild.name || bildName('logo', bild.typ) },
      fertig: (neu) =>
        uebernehmen(
          neu,
          t('profil.firmenlogo_ok', 'Dein Firmenlogo ist geprüft und steht jetzt als Profilbild.'),
        ),
    })
  }

  async function entfernen() {
    const antwort = await fragen({
      titel: t('profil.firmenlogo_entfernen', 'Logo entfernen'),
      text: t(
        'profil.firmenlogo_entfernen_frage',
        'Firmenlogo entfernen? Dann steht wieder dein erstes Profilfoto als Profilbild.',
      ),
      knoepfe: [
        { wahl: 'weg', titel: t('app.loeschen', 'Löschen'), art: 'gefahr' },
        { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (!antwort?.wahl) return
    await api<FirmenlogoStand>('/me/firmenlogo', 'DELETE')
      .then((neu) => uebernehmen(neu, ''))
      .catch(({ message }: Error) => setFehler(message))
  }

  return {
    stand: daten?.darf && !nichtGeladen ? daten : undefined,
    laeuft,
    fehler,
    text,
    uebernehmen,
    waehlen,
    entfernen,
  }
}
