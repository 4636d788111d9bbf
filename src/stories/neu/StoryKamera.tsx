import { useState } from 'react'
import type { GewaehltesMedium } from '@/media/senden/gewaehlt'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Hinweis } from '@/shell/kit/Hinweis'
import { OhneKamera } from '../kamera/sucher/OhneKamera'
import { Sucher } from '../kamera/sucher/Sucher'
import { useKameraDarf } from '../kamera/sucher/useKameraDarf'

interface Props {
  onFertig: (aufnahme: GewaehltesMedium) => void
  /** Where the app may not see: the system's own camera, or the gallery. */
  onWaehlen: (kamera: boolean) => void
  onZu: () => void
}

const STORY_MAX_S = 30

/** The camera above the canvas, for its next picture. */
export function StoryKamera({ onFertig, onWaehlen, onZu }: Props) {
  const darf = useKameraDarf()
  const [fehler, setFehler] = useState('')
  return (
    <Schicht onZu={onZu}>
      {darf === false ? <OhneKamera fehler="" onWaehlen={onWaehlen} onZu={onZu} /> : null}
      {darf ? (
        <Sucher videoMax={STORY_MAX_S} onFertig={onFertig} onZu={onZu} onFehler={setFehler}>
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
        </Sucher>
      ) : null}
    </Schicht>
  )
}
