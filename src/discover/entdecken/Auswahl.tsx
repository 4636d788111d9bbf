import { StyleSheet, View } from 'react-native'
import { IM_STORE } from '@/shell/daten/einstellungen'
import { Chip } from '@/shell/kit/feld/Chip'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { raumKurz } from '../raumKurz'
import { Reihe } from './Reihe'
import { FILTER, type Filter } from './stapel'
import type { Stapel } from './useStapel'

interface Props {
  stapel: Stapel
  raeume: readonly string[]
  raumwahl: boolean
  onRaum: () => void
  /** A room, a mode or a filter was chosen. */
  onGewaehlt: () => void
  onAngebote: () => void
}

/** Whom the deck holds: the mode, a room, a filter. */
export function Auswahl({ stapel, raeume, raumwahl, onRaum, onGewaehlt, onAngebote }: Props) {
  const { an } = useFunktionen()
  const { modus, raum, filter, lust, events, stand, filtern } = stapel
  const { mischung } = stand ?? {}
  const wechseln: Stapel['wechseln'] = (...wohin) => {
    onGewaehlt()
    stapel.wechseln(...wohin)
  }
  const gezeigt: Record<Filter, boolean> = {
    alle: true,
    neu: true,
    nah: true,
    lust: lust !== '',
    kinder: an('erlebnis_werkzeuge') && events.some(({ kindertauglich }) => kindertauglich),
  }
  const inRaum = (einer: string) => wechseln('vorschlaege', einer)
  return (
    <>
      <Reihe>
        <Chip
          text={t('wm.m_vorschlaege', 'Vorschläge')}
          an={modus === 'vorschlaege'}
          onPress={() => wechseln('vorschlaege')}
        />
        <Chip text={t('wm.m_alle', 'Alle')} an={modus === 'alle' && !raum} onPress={() => wechseln('alle')} />
        <Chip
          text={raum ? t('wm.m_raum', 'Raum: {name}', { name: raumKurz(raum) }) : t('wm.m_raum_leer', 'Raum')}
          an={raum !== ''}
          onPress={onRaum}
        />
        <Chip
          text={t('wm.m_zweiter', '2. Blick')}
          an={modus === 'zweiter'}
          onPress={() => wechseln('zweiter', raum)}
        />
      </Reihe>
      {raumwahl && (
        <View style={stil.raeume}>
          {raeume.map((einer) => (
            <Chip key={einer} text={raumKurz(einer)} an={einer === raum} onPress={() => inRaum(einer)} />
          ))}
        </View>
      )}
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
            onPress={() => inRaum(einer === raum ? '' : einer)}
          />
        ))}
      </Reihe>
    </>
  )
}

const filterText = (filter: Filter): string =>
  ({
    alle: t('ent.t_alle', 'Alle'),
    neu: t('ui.f_neu', 'Neu'),
    nah: t('ui.f_nah', 'In der Nähe'),
    lust: t('lust.filter', 'Gleiche Lust wie ich'),
    kinder: `👨‍👩‍👧 ${t('ewz.nur_kinder', 'Nur kindertauglich')}`,
  })[filter]

const stil = StyleSheet.create({
  raeume: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, paddingHorizontal: RAND },
})
