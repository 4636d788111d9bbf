/*
 * Draws the pinned row for the PIMO thread, with picture, time, last text and unread count, and
 * opens its own route on a press. It takes its data from the inbox record rather than from a chat
 * row, so the marks and menus of the other rows have no place here. One flag, `neues`, colours the
 * time and the text and chooses what stands at the end: the count, or a pin when nothing is
 * unread.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { useZeittext } from '@/shell/schreibweise/useZeittext'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Posteingang } from '../typen'
import { listenzeit } from './listenzeit'
import { Ungelesen } from './Ungelesen'

/** The companion's thread, above the conversations with people. */
export function PimoZeile({ pimo }: { pimo: NonNullable<Posteingang['pimo']> }) {
  const gehen = useGehen()
  const einfach = useEinfach()
  const zeit = useZeittext(() => listenzeit(pimo.wann))
  const neues = pimo.ungelesen > 0
  // False when nothing is unread, and `filter(Boolean)` then drops it from the label: 0 gives
  // "PIMO", 3 gives "PIMO, 3 ungelesen" in German.
  const stand = neues && t('pe.ungelesen_n', '{n} ungelesen', { n: pimo.ungelesen })
  return (
    <Pressable
      role="button"
      aria-label={['PIMO', stand].filter(Boolean).join(', ')}
      onPress={() => gehen('/pimo-nachrichten')}
      style={({ pressed }) => [stil.zeile, pressed && { backgroundColor: F.pflaume }]}
    >
      <Rund name="PIMO" groesse={einfach ? 64 : 56} />
      <View style={stil.worte}>
        <View style={stil.kopf}>
          <Text style={[stil.name, { color: F.milch, fontSize: sg(16, einfach) }]}>PIMO</Text>
          <Text style={{ color: neues ? F.korall : F.nebel, fontSize: sg(12, einfach) }}>{zeit}</Text>
        </View>
        <Text numberOfLines={1} style={{ color: neues ? F.milch : F.nebel, fontSize: sg(14, einfach) }}>
          {pimo.text || t('mf.leer_kurz', 'Deine Begleiterin bei VELUN')}
        </Text>
      </View>
      {neues ? <Ungelesen ungelesen={pimo.ungelesen} /> : <Icon name="pin" size={16} color={F.nebel} />}
    </Pressable>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10, paddingHorizontal: 16 },
  worte: { flex: 1, gap: 2 },
  kopf: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  name: { fontWeight: '700' },
})
