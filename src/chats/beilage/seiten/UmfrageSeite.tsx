import { useState } from 'react'
import { useTun } from '@/shell/daten/useTun'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { FRAGE_MAX, UMFRAGE_STUNDEN } from '../../grenzen'
import { Antwortfelder } from './Antwortfelder'
import type { SeiteProps } from './seite'
import { Zeitwahl } from './Zeitwahl'

const dauer = (stunden: number): string => {
  if (stunden === 1) return t('cb.u_1h', '1 Stunde')
  if (stunden === 24) return t('cb.u_24h', '24 Stunden')
  return stunden === 72 ? t('cb.u_3t', '3 Tage') : t('cb.u_7t', '7 Tage')
}

/** A question with a few answers, one of which each may choose. */
export function UmfrageSeite({ senden, onZu }: SeiteProps) {
  const [frage, setFrage] = useState('')
  const [antworten, setAntworten] = useState(['', ''])
  const [stunden, setStunden] = useState(24)
  const { tu, laeuft, fehler } = useTun()

  const umfrageSenden = () =>
    tu(async () => {
      const gefuellte = antworten.map((eine) => eine.trim()).filter(Boolean)
      await senden({ art: 'umfrage', frage: frage.trim(), antworten: gefuellte, dauer_stunden: stunden })
      onZu()
    })

  return (
    <>
      <Eingabe
        placeholder={t('cb.u_frage', 'Frage')}
        value={frage}
        onChangeText={setFrage}
        maxLength={FRAGE_MAX}
      />
      <Antwortfelder antworten={antworten} setzen={setAntworten} mehr={t('cb.u_mehr', 'Antwort dazu')} />
      <Zeitwahl zeiten={UMFRAGE_STUNDEN} wert={stunden} text={dauer} onWahl={setStunden} />
      <Schrift art="neben" farbe="nebel">
        {t(
          'cb.u_regel',
          'Jede Stimme ist endgültig. Das Ergebnis sehen alle, wenn die Zeit um ist — du schon vorher.',
        )}
      </Schrift>
      <Knopf titel={`📊 ${t('cb.u_starten', 'Umfrage senden')}`} laedt={laeuft} onPress={umfrageSenden} />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}
