import { useEffect, useRef, useState, useTransition } from 'react'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import type { Anfragenergebnis, Freundschaften } from '../typen'
import { abgleichen, type Treffer } from './abgleichen'
import { anfragenDank, statusIn } from './anfragenDank'
import { type Handykontakt, kontakteLesen } from './kontakteLesen'

interface Gefunden {
  /** The run that it comes from. */
  lauf: number
  treffer: Treffer[]
  andere: Handykontakt[]
}

/** Compares the phone book, and asks for friendship with who is found. */
export function useFinden() {
  const { me } = useKonto()
  const satz = useDaten<Freundschaften>('/me/freundschaften')
  const suche = useTun()
  const { tu, laeuft, fehler } = useTun()
  const [gefunden, setGefunden] = useState<Gefunden>()
  // Many rows come at once: the screen answers touches while they are drawn.
  const [zeichnet, nebenbei] = useTransition()
  const [dank, setDank] = useState('')
  const [verboten, setVerboten] = useState(false)
  /** Grows as a run ends before its time: what it finds is dropped then. */
  const lauf = useRef(0)
  useEffect(
    () => () => {
      lauf.current++
    },
    [],
  )

  async function zustimmen() {
    if (!satz.daten || satz.daten.kontakte_einwilligung) return
    await api('/me/consents/kontakte', 'PUT', { version: satz.daten.kontakte_version })
    await satz.neuLaden()
  }

  const los = () =>
    suche.tu(async () => {
      const dieser = ++lauf.current
      setDank('')
      setVerboten(false)
      // At once: a browser lets the member choose a file right after a tap only.
      const [kontakte] = await Promise.all([kontakteLesen(me?.country), zustimmen()])
      setVerboten(kontakte === null)
      if (!kontakte) return
      const gilt = () => dieser === lauf.current
      const ergebnis = await abgleichen(kontakte, gilt).catch((grund) => {
        // Without the consent the last batch is refused: the member knows why.
        if (gilt()) throw grund
      })
      if (!ergebnis) return
      const { compare } = new Intl.Collator(me?.language)
      const andere = ergebnis.andere.sort((a, b) => compare(a.name, b.name))
      nebenbei(() => setGefunden({ ...ergebnis, lauf: dieser, andere }))
    })

  const hinzufuegen = (user_ids: string[]) =>
    tu(async () => {
      setDank('')
      const antwort = await api<Anfragenergebnis>('/me/freundschaften/anfragen-alle', 'POST', { user_ids })
      await satz.neuLaden()
      setDank(anfragenDank(antwort, gefunden?.treffer ?? []))
    })

  const widerrufen = () =>
    tu(async () => {
      lauf.current++
      setDank('')
      await api('/me/consents/kontakte', 'DELETE')
      setGefunden(undefined)
      await satz.neuLaden()
    })

  return {
    satz,
    /** Each with what they are to the member by now. */
    treffer: gefunden?.treffer.map((wer) => ({ ...wer, status: statusIn(satz.daten, wer) })),
    andere: gefunden?.andere ?? [],
    gefundenIn: gefunden?.lauf,
    los,
    sucht: suche.laeuft || zeichnet,
    verboten,
    hinzufuegen,
    widerrufen,
    tu,
    laeuft,
    dank,
    setDank,
    fehler: verboten
      ? t(
          'fs.k_keine_erlaubnis',
          'Ohne Erlaubnis für die Kontakte geht der Abgleich nicht. Du kannst sie in den Einstellungen des Handys geben.',
        )
      : suche.fehler || fehler,
  }
}
