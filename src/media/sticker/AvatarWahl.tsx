import { Pressable, StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { AvatarSticker } from './AvatarSticker'
import { bewegungName } from './bewegungen'

interface Props {
  /** The avatar picture's path on the back end. */
  pfad: string
  bewegungen: readonly string[]
  onWahl: (bewegung: string) => void
}

/** The member's own avatar in each of its movements. */
export function AvatarWahl({ pfad, bewegungen, onWahl }: Props) {
  return (
    <>
      <Schrift role="heading" aria-level={3} staerke={600} style={stil.titel}>
        🧍 {t('cst.avatar', 'Mein Avatar bewegt')}
      </Schrift>
      <View style={stil.reihen}>
        {bewegungen.map((bewegung) => (
          <Pressable
            key={bewegung}
            role="button"
            onPress={() => onWahl(bewegung)}
            style={({ pressed }) => [stil.bewegung, pressed && stil.gedrueckt]}
          >
            <AvatarSticker pfad={pfad} bewegung={bewegung} groesse={72} />
            <Schrift art="neben" farbe="nebel">
              {bewegungName(bewegung, bewegung)}
            </Schrift>
          </Pressable>
        ))}
      </View>
      <Schrift art="neben" farbe="nebel">
        {t(
          'cst.avatar_hinweis',
          'Geht in Direktchats und deinen Gruppen. Löschst du deinen Avatar, verschwindet er auch hier.',
        )}
      </Schrift>
    </>
  )
}

const stil = StyleSheet.create({
  titel: { marginTop: ABSTAND.s },
  reihen: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ABSTAND.s },
  bewegung: { width: `${100 / 3}%`, alignItems: 'center', gap: 2 },
  gedrueckt: { opacity: 0.6 },
})
