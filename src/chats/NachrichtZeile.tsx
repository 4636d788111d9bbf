/*
 * Draws one message with its bubble and reactions and, in simple mode, words on how far the last
 * one has come. A long press on the bubble selects it; a short press does so only in simple mode
 * and only without a medium. Once `gewaehlt` is true or false, a box lies over the whole row and
 * its press goes to `onWaehlen` as well. The memo helps only as long as the parent passes the same
 * callbacks.
 */
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Reaktionen } from '@/media/Reaktionen'
import { leertaste } from '@/platform/leertaste'
import { useEinfach } from '@/shell/einfach'
import { Wahl } from '@/shell/kit/Wahl'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { Blase } from './Blase'
import { LeseInWorten } from './LeseInWorten'
import type { Nachricht } from './typen'
import { zustellung } from './zustellung'

interface Props {
  nachricht: Nachricht
  name: string
  /** The member's last message: simple mode tells in words how far it has come. */
  letzte: boolean
  /** Whether it is selected; undefined while none is. */
  gewaehlt?: boolean
  onWaehlen: (nachricht: Nachricht) => void
  onReagieren: (nachricht: Nachricht, emoji: string) => void
}

/** A message, what belongs under it, and what a press on it does. */
export const NachrichtZeile = memo(function NachrichtZeile(props: Props) {
  const { nachricht, name, letzte, gewaehlt, onWaehlen, onReagieren } = props
  const { von_mir, text, medium, reaktionen_n } = nachricht
  const einfach = useEinfach()
  const status = zustellung(nachricht)
  // Shared by the long press, the short press, the key handler and the box, so that each of them
  // hands over the same message.
  const waehlen = () => onWaehlen(nachricht)
  // The `40` added to the colour is its opacity in hex, 64 of 255 or about a quarter. It needs
  // `F.violett` to be a six-digit hex colour.
  return (
    <View style={gewaehlt && { backgroundColor: `${F.violett}40` }}>
      <Pressable
        delayLongPress={300}
        onLongPress={waehlen}
        onPress={einfach && !medium ? waehlen : undefined}
        {...leertaste(waehlen)}
        style={[stil.seite, { alignSelf: von_mir ? 'flex-end' : 'flex-start' }]}
      >
        <Blase nachricht={nachricht} name={name} onWaehlen={onWaehlen} />
      </Pressable>
      <Reaktionen liste={reaktionen_n} rechts={von_mir} onTipp={(emoji) => onReagieren(nachricht, emoji)} />
      {einfach && letzte && status ? <LeseInWorten status={status} /> : null}
      {gewaehlt === undefined ? null : (
        <Wahl
          an={gewaehlt}
          aria-label={text || t('cw.nachricht', 'Nachricht')}
          onPress={waehlen}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  )
})

const stil = StyleSheet.create({ seite: { maxWidth: '80%', cursor: 'auto' } })
