import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { EmojiTafel } from '@/media/emoji/EmojiTafel'
import type { StickerGewaehlt } from '@/media/sticker/StickerFeld'
import type { Mikro } from '@/media/typen'
import { fokusBleibt } from '@/platform/bedienung'
import { Schreibfeld } from '@/platform/Schreibfeld'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { CHAT_MAX_ZEICHEN } from '../grenzen'
import { AufnahmeLeiste } from './AufnahmeLeiste'
import { SendeKnopf } from './SendeKnopf'

interface Props {
  wert: string
  setWert: (text: string) => void
  /** Reads `wert`, clears it and sends it. */
  onSenden: () => void
  /** What stands in the empty field. */
  platz: string
  max?: number
  /** Sends a sticker; without it the chat takes text alone. */
  onSticker?: StickerGewaehlt
  /** Opens the gallery or the camera; without it the chat takes no pictures. */
  onMedien?: (kamera: boolean) => void
  mikro?: Mikro
  /** Above the row: the message that is edited or answered. */
  oben?: ReactNode
  plus?: () => void
  /** Ready for typing as soon as it shows. */
  fokus?: boolean
  onStandort?: () => void
}

/** The row at the foot of a chat in which a member writes. */
export function Verfasser(props: Props) {
  const { wert, setWert, onSenden, platz, max = CHAT_MAX_ZEICHEN } = props
  const { onSticker, onMedien, mikro, oben, plus, fokus, onStandort } = props
  const [tafel, setTafel] = useState(false)
  const leer = !wert.trim()

  function emojiDazu(emoji: string) {
    if (wert.length + emoji.length <= max) setWert(wert + emoji)
  }

  if (mikro?.laeuft) return <AufnahmeLeiste mikro={mikro} />
  return (
    <View>
      {oben}
      <View style={stil.zeile}>
        {plus && <Rundknopf icon="add" label={t('cb.mehr', 'Mehr senden')} groesse={44} onPress={plus} />}
        <View style={[stil.rahmen, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
          <Pressable
            role="button"
            aria-label={t('emoji.waehlen', 'Emoji auswählen')}
            onPress={() => setTafel(true)}
            {...fokusBleibt}
            style={({ pressed }) => [stil.emoji, pressed && stil.gedrueckt]}
          >
            <Text style={stil.emojiText}>🙂</Text>
          </Pressable>
          <Schreibfeld
            aria-label={platz}
            placeholder={platz}
            placeholderTextColor={F.nebel}
            value={wert}
            onChangeText={setWert}
            onEnter={() => !leer && onSenden()}
            maxLength={max}
            autoFocus={fokus}
            style={[stil.text, { color: F.milch }]}
          />
          {onMedien ? (
            <Feldknopf
              icon="image-outline"
              label={t('ew.hochladen', 'Aus der Galerie')}
              onPress={() => onMedien(false)}
            />
          ) : null}
          {onMedien && leer ? (
            <Feldknopf
              icon="camera-outline"
              label={t('app.kamera', 'Kamera')}
              onPress={() => onMedien(true)}
            />
          ) : null}
        </View>
        {leer && mikro ? (
          <SendeKnopf
            icon="mic"
            label={t('gc.sprache_aufnehmen', 'Sprachnachricht aufnehmen')}
            onPress={mikro.starten}
          />
        ) : (
          <SendeKnopf icon="arrow-up" label={t('ent.senden', 'Senden')} disabled={leer} onPress={onSenden} />
        )}
      </View>
      <EmojiTafel
        sichtbar={tafel}
        onWahl={emojiDazu}
        onZu={() => setTafel(false)}
        sticker={onSticker && { onStandort, onSticker }}
      />
    </View>
  )
}

/** A button within the rounded field. */
const Feldknopf = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [stil.emoji, pressed && stil.gedrueckt]}
  >
    <Icon name={icon} size={22} color={F.nebel} />
  </Pressable>
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 8, paddingVertical: 6 },
  rahmen: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', borderRadius: 22, borderWidth: 1 },
  emoji: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' },
  emojiText: { fontSize: 22, lineHeight: 28 },
  gedrueckt: { opacity: 0.6 },
  text: { flex: 1, maxHeight: 120, paddingRight: 14, paddingVertical: 10, fontSize: 16, lineHeight: 22 },
})
