import { Schrift } from '@/shell/kit/Schrift'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { MeinErlebnis } from '../erlebnisseBeim'
import { Auswahl } from './Auswahl'

interface Props {
  erlebnisse: readonly MeinErlebnis[]
  /** Empty for none. */
  wert: string
  setzen: (id: string) => void
}

/** Which experience a reservation is for; nothing where the member has none there. */
export function ZuErlebnis({ erlebnisse, wert, setzen }: Props) {
  if (!erlebnisse.length) return null
  const text = t(
    'abu.zu_erlebnis',
    'Zu einem Erlebnis von dir (freiwillig) — dann sehen alle, die dabei sind, die Reservierung.',
  )
  return (
    <>
      <Schrift art="klein" farbe="nebel">
        {text}
      </Schrift>
      <Auswahl
        label={text}
        werte={[
          ['', t('abu.ohne_erlebnis', 'Ohne Erlebnis')],
          ...erlebnisse.map(({ id, titel, start }) => [id, `${titel} · ${wann(start)}`] as const),
        ]}
        wert={wert}
        setzen={setzen}
      />
    </>
  )
}
