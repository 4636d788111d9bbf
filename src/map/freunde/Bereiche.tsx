import { type Href, useRouter } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

/** The map and its neighbours, side by side: a tap changes places with it. */
export function Bereiche() {
  const router = useRouter()
  const statt = (weg: Href) => () => router.replace(weg)
  return (
    <View role="tablist" style={[stil.leiste, { borderColor: F.linie }]}>
      {/* Mostly they lie right below: a second list of chats above them would be one too many. */}
      <Bereich
        icon="chatbubbles"
        text={t('pe.titel', 'Chats')}
        onPress={() => router.dismissTo('/(tabs)/matches')}
      />
      <Bereich icon="call" text={t('wa.anrufe', 'Anrufe')} onPress={statt('/anrufe')} />
      <Bereich icon="people-circle" text={t('wa.communitys', 'Communitys')} onPress={statt('/communitys')} />
      <Bereich an icon="map" text={t('wa.karte', 'Karte')} />
    </View>
  )
}

interface Props {
  icon: IconName
  text: string
  an?: boolean
  onPress?: () => void
}

const Bereich = ({ icon, text, an = false, onPress }: Props) => (
  <Wahl rolle="tab" an={an} onPress={onPress} style={[stil.bereich, an && { borderColor: F.korall }]}>
    <Icon name={icon} size={20} color={an ? F.korallText : F.nebel} />
    <Schrift groesse={12} staerke={an ? 800 : 600} farbe={an ? 'milch' : 'nebel'} numberOfLines={1}>
      {text}
    </Schrift>
  </Wahl>
)

const stil = StyleSheet.create({
  leiste: { flexDirection: 'row', borderBottomWidth: 1 },
  // The longest word gets the most room.
  bereich: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
})
