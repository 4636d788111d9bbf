import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { naechsteZeit, zeitName, zeitZeichen } from '../snapzeit'
import { stil } from './Werkzeuge'

interface Props {
  s: number
  setS: (sekunden: number) => void
}

/** How long a snap shows; each tap offers the next time. */
export const Zeitknopf = ({ s, setS }: Props) => (
  <Tippflaeche
    role="button"
    // Whoever speaks to the phone names the button by what stands on it.
    aria-label={`${t('snap.dauer', 'Anzeigedauer:')} ${s ? zeitZeichen(s) : zeitName(s)}`}
    onPress={() => setS(naechsteZeit(s))}
    style={stil.werkzeug}
  >
    <Icon name="timer-outline" size={22} color="#ffffff" />
    <Schrift art="leiste" farbe="#ffffff">
      {zeitZeichen(s)}
    </Schrift>
  </Tippflaeche>
)
