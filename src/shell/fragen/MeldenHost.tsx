import { useEffect, useState } from 'react'
import { AuswahlBlatt } from '../kit/blatt/AuswahlBlatt'
import { t } from '../texte'
import { MELDEGRUENDE, type Meldegrund } from './meldegruende'
import { type Meldung, meldenHost } from './melden'

/** The sheet on which members choose why they report somebody, above every screen. */
export function MeldenHost() {
  'use no memo' // It outlives a change of language, which the compiler doesn't see in t.
  const [meldung, setMeldung] = useState<Meldung>()
  useEffect(() => meldenHost(setMeldung), [])

  function antworten(grund: Meldegrund | null) {
    meldung?.antworten(grund)
    setMeldung(undefined)
  }

  if (!meldung) return null
  return (
    <AuswahlBlatt
      offen
      titel={meldung.titel}
      unter={t('ew.melden_text', 'Ein Mensch aus dem VELUN-Team schaut es innerhalb von 24 Stunden an.')}
      optionen={MELDEGRUENDE.map((grund) => [grund, t(`ew.grund_${grund}`, grund)])}
      onChange={(grund) => antworten(grund as Meldegrund)}
      // A choice closes too; its answer stands by then.
      onClose={() => antworten(null)}
    />
  )
}
