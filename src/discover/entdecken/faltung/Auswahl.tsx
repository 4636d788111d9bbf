import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { raumKurz } from '../../raumKurz'
import type { useRaeume } from '../useRaeume'
import type { Stapel } from '../useStapel'
import { Reihe } from './Reihe'

interface Props extends ReturnType<typeof useRaeume> {
  stapel: Stapel
}

/** Whom the deck holds: the mode, or a room. */
export function Auswahl({ stapel, raeume, raumwahl, onRaum, wechseln }: Props) {
  const { modus, raum } = stapel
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
            <Chip
              key={einer}
              text={raumKurz(einer)}
              an={einer === raum}
              onPress={() => wechseln('vorschlaege', einer)}
            />
          ))}
        </View>
      )}
    </>
  )
}

const stil = StyleSheet.create({
  raeume: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, paddingHorizontal: RAND },
})
