import { useState } from 'react'
import { bildWaehlen } from '@/media/bild/bildWaehlen'
import type { Datei } from '@/platform/dateiTeil'
import { api } from '@/shell/daten/api'
import { bildName } from '@/shell/daten/dateiForm'
import { useDaten } from '@/shell/daten/useDaten'
import { useHochladen } from '@/shell/daten/useHochladen'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { t } from '@/shell/texte'
import type { FirmenlogoStand } from '../typen'

/** The company logo, for accounts that may show one: all others have no `stand`. */
export function useFirmenlogo() {
  const { daten, fehler: nichtGeladen, ersetzen } = useDaten<FirmenlogoStand>('/me/firmenlogo')
  const { hochladen, laeuft, fehler, setFehler } = useHochladen()
  const [text, setText] = useState('')

  async function uebernehmen(neu: FirmenlogoStand, bestaetigung: string) {
    await ersetzen(() => neu)
    setFehler('')
    setText(bestaetigung)
  }

  function waehlen() {
    setText('')
    hochladen<FirmenlogoStand>({
      weg: '/me/firmenlogo',
      datei: logoWaehlen(),
      fertig: (neu) =>
        uebernehmen(
          neu,
          t('profil.firmenlogo_ok', 'Dein Firmenlogo ist geprüft und steht jetzt als Profilbild.'),
        ),
    })
  }

  async function entfernen() {
    const sicher = await bestaetigen(
      t('profil.firmenlogo_entfernen', 'Logo entfernen'),
      t('app.loeschen', 'Löschen'),
      t(
        'profil.firmenlogo_entfernen_frage',
        'Firmenlogo entfernen? Dann steht wieder dein erstes Profilfoto als Profilbild.',
      ),
    )
    if (!sicher) return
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

async function logoWaehlen(): Promise<Datei | null> {
  const bild = await bildWaehlen({ quality: 0.9 })
  return bild && { ...bild, name: bild.name || bildName('logo', bild.typ) }
}
