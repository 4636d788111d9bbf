import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { genannte } from './entwurf'
import type { Freundekarte } from './typen'

interface Props {
  karte: Freundekarte
  dabei: readonly string[]
  onWechsel: (wer: string) => void
}

/** The friends that the member has named; of two with one name they pick. */
export function Mitkommende({ karte, dabei, onWechsel }: Props) {
  const gehen = useGehen()
  const { hinweis } = karte
  return (
    <View style={stil.alle}>
      <Schrift role="heading" aria-level={2} art="blatt">
        {t('planer.k_freunde', 'Mit dabei')}
      </Schrift>
      <View style={stil.chips}>
        {genannte(karte).map(({ user_id, name, benutzername }) => (
          <Chip
            key={user_id}
            an={dabei.includes(user_id)}
            text={benutzername ? `${name} @${benutzername}` : name}
            onPress={() => onWechsel(user_id)}
          />
        ))}
      </View>
      {hinweis ? (
        <View>
          <Schrift art="neben" farbe="warnText">
            {hinweis}
          </Schrift>
          <Textknopf titel={t('planer.zu_freunden', 'Zu den Freunden')} onPress={() => gehen('/freunde')} />
        </View>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  alle: { gap: ABSTAND.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
