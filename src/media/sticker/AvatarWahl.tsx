import { Pressable, StyleSheet, Text, View } from 'react-native'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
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
      <Text role="heading" aria-level={3} style={[stil.titel, { color: F.milch }]}>
        🧍 {t('cst.avatar', 'Mein Avatar bewegt')}
      </Text>
      <View style={stil.reihen}>
        {bewegungen.map((bewegung) => (
          <Pressable
            key={bewegung}
            role="button"
            onPress={() => onWahl(bewegung)}
            style={({ pressed }) => [stil.bewegung, pressed && stil.gedrueckt]}
          >
            <AvatarSticker pfad={pfad} bewegung={bewegung} groesse={72} />
            <Text style={{ color: F.nebel, fontSize: 13 }}>{bewegungName(bewegung, bewegung)}</Text>
          </Pressable>
        ))}
      </View>
      <Text style={{ color: F.nebel, fontSize: 13 }}>
        {t(
          'cst.avatar_hinweis',
          'Geht in Direktchats und deinen Gruppen. Löschst du deinen Avatar, verschwindet er auch hier.',
        )}
      </Text>
    </>
  )
}

const stil = StyleSheet.create({
  titel: { marginTop: 8, fontSize: 15, fontWeight: '700' },
  reihen: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  bewegung: { width: `${100 / 3}%`, alignItems: 'center', gap: 2 },
  gedrueckt: { opacity: 0.6 },
})
