import { useRef } from 'react'
import { AuswahlBlatt } from '../kit/blatt/AuswahlBlatt'
import { t } from '../texte'
import { BILD_MELDEGRUENDE, MELDEGRUENDE } from './meldegruende'
import type { Meldung } from './melden'

interface Props extends Partial<Pick<Meldung, 'titel' | 'bild' | 'optionen'>> {
  offen: boolean
  unter?: string
  onWahl: (wert: string) => void
  /** Closed without a choice. */
  onClose: () => void
}

/** The sheet on which members choose why they report somebody. */
export function MeldenBlatt({ offen, titel, unter, bild, optionen, onWahl, onClose }: Props) {
  // A choice closes the sheet too.
  const gewaehlt = useRef(false)
  const gruende = bild ? BILD_MELDEGRUENDE : MELDEGRUENDE
  return (
    <AuswahlBlatt
      offen={offen}
      titel={titel || t('ew.melden_titel', 'Was stimmt nicht?')}
      unter={
        unter ??
        (optionen
          ? undefined
          : t('ew.melden_text', 'Ein Mensch aus dem VELUN-Team schaut es innerhalb von 24 Stunden an.'))
      }
      optionen={optionen ?? gruende.map((grund) => [grund, t(`ew.grund_${grund}`, grund)])}
      onChange={(wert) => {
        gewaehlt.current = true
        onWahl(wert)
      }}
      onClose={() => {
        if (!gewaehlt.current) onClose()
        gewaehlt.current = false
      }}
    />
  )
}
