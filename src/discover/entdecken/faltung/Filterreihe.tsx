import { IM_STORE } from '@/shell/daten/einstellungen'
import { Chip } from '@/shell/kit/feld/Chip'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { raumKurz } from '../../raumKurz'
import { filterText } from '../filterText'
import { FILTER, type Filter } from '../stapel'
import type { useRaeume } from '../useRaeume'
import type { Stapel } from '../useStapel'
import { Reihe } from './Reihe'

interface Props extends Pick<ReturnType<typeof useRaeume>, 'raeume' | 'wechseln'> {
  stapel: Stapel
  onAngebote: () => void
}

/** What narrows the deck further, each with one tap. */
export function Filterreihe({ stapel, raeume, wechseln, onAngebote }: Props) {
  const { an } = useFunktionen()
  const { raum, filter, lust, events, stand, filtern } = stapel
  const { mischung } = stand ?? {}
  const gezeigt: Record<Filter, boolean> = {
    alle: true,
    neu: true,
    nah: true,
    lust: lust !== '',
    kinder: an('erlebnis_werkzeuge') && events.some(({ kindertauglich }) => kindertauglich),
  }
  return (
    <Reihe>
      {FILTER.filter((einer) => gezeigt[einer]).map((einer) => (
        <Chip
          key={einer}
          text={filterText(einer)}
          an={!raum && filter === einer}
          onPress={() => filtern(einer)}
        />
      ))}
      {mischung && !raum && !IM_STORE && (
        <Chip
          text={`${mischung.angebote_im_stapel ? '✓ ' : ''}${t('wg.angebote', 'Angebote im Stapel')}`}
          an={mischung.angebote_im_stapel}
          onPress={onAngebote}
        />
      )}
      {raeume.map((einer) => (
        <Chip
          key={einer}
          text={raumKurz(einer)}
          an={einer === raum}
          onPress={() => wechseln('vorschlaege', einer === raum ? '' : einer)}
        />
      ))}
    </Reihe>
  )
}
