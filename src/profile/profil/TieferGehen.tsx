import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { TieferAntworten, TieferStand } from '../typen'
import { TiefereFrage } from './TiefereFrage'

const PRO_BESUCH = 2

const lesen = (stand: TieferStand) => mitLeerem(stand, { vorschlaege: [] })

/** A personal question or two, if the member likes. */
export function TieferGehen({ onAntwort }: { onAntwort: () => void }) {
  const { daten, fehler: nichtGeladen, ersetzen } = useDaten('/me/tiefer', { lesen })
  const [fehler, setFehler] = useState('')
  const [beantwortet, setBeantwortet] = useState(0)

  async function antworten(antwort: TieferAntworten) {
    try {
      const neu = lesen(await api<TieferStand>('/me/tiefer', 'PUT', antwort))
      setFehler('')
      setBeantwortet((bisher) => bisher + 1)
      await ersetzen(() => neu)
      onAntwort()
    } catch (grund) {
      setFehler((grund as Error).message)
    }
  }

  if (!daten) return nichtGeladen ? <Hinweis art="fehler" text={nichtGeladen} /> : null
  const fragen = daten.vorschlaege.slice(0, Math.max(0, PRO_BESUCH - beantwortet))
  if (!fragen.length) {
    if (!beantwortet) return null
    return <Hinweis art="ok" text={t('tf.fertig', 'Für heute genug Tiefgang — danke!')} />
  }
  return (
    <Karte titel={t('tf.titel', 'Tiefer gehen')} icon="water">
      <Schrift art="neben" farbe="nebel">
        {t(
          'tf.text',
          'Eine Frage, wenn du magst — überspringen ist völlig in Ordnung. Mehr als zwei gibt es pro Besuch nicht.',
        )}
      </Schrift>
      <Platz luecke={10}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      {fragen.map((frage) => (
        <TiefereFrage key={frage.id} frage={frage} antworten={antworten} />
      ))}
    </Karte>
  )
}
