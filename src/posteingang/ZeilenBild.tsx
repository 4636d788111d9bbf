import { StyleSheet, View } from 'react-native'
import type { ChatZeile } from '@/chats/zeile/typen'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { F } from '@/shell/thema'

const ICONS: Partial<Record<ChatZeile['typ'], IconName>> = {
  kunde: 'people-circle-outline',
  gruppe: 'people-circle-outline',
  event: 'calendar-outline',
}

/** The picture of a conversation: the other person, or what kind of company it is. */
export function ZeilenBild({ zeile, groesse }: { zeile: ChatZeile; groesse: number }) {
  const { art, typ, name, user_id, foto } = zeile
  if (art === 'direkt') return <Rund name={name} uid={user_id} foto={foto} groesse={groesse} />
  const kreis = { width: groesse, height: groesse, borderRadius: groesse / 2, borderColor: F.linie }
  return (
    <View style={[stil.kreis, kreis, { backgroundColor: F.pflaume }]}>
      <Icon name={ICONS[typ] ?? 'people-outline'} size={24} color={F.violett} />
    </View>
  )
}

const stil = StyleSheet.create({
  kreis: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
})
