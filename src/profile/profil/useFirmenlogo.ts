import { useState } from 'react'
import { bildWaehlen } from '@/media/bild/bildWaehlen'
import type { Datei } from '@/platform/datei/dateiTeil'
import { ausgang } from '@/shell/ausgang/ausgang'
import { haengt } from '@/shell/ausgang/haengt'
import { useHochladen } from '@/shell/ausgang/useHochladen'
import { api } from '@/shell/daten/api'
import { bildName } from '@/shell/daten/senden/dateiForm'
import { useDaten } from '@/shell/daten/useDaten'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { t } from '@/shell/texte'
import type { FirmenlogoStand } from '../typen'

/** The company logo, for accounts that may show one: all others have no `stand`. */
export function useFirmenlogo() {
  const { daten, fehler: nichtGeladen, ersetzen } = useDaten<FirmenlogoStand>('/me/firmenlogo')
  const { hochladen, wartende, fehler, setFehler } = useHochladen<FirmenlogoStand>('firmenlogo', (neu) =>
    uebernehmen(
      neu,
      neu.in_pruefung
        ? ''
        : t('profil.firmenlogo_ok', 'Dein Firmenlogo ist geprüft und steht jetzt als Profilbild.'),
    ),
  )
  const [text, setText] = useState('')

  async function uebernehmen(neu: FirmenlogoStand, bestaetigung: string) {
    await ersetzen(() => neu)
    setFehler('')
    setText(bestaetigung)
  }

  function waehlen() {
    setText('')
    // A new choice takes the place of one that did not get through.
    for (const { id } of wartende) ausgang.verwerfen(id)
    hochladen({ weg: '/me/firmenlogo', datei: logoWaehlen() })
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
    laeuft: wartende.some((einer) => !haengt(einer)),
    wartet: wartende.find(haengt)?.id,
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
