import { useEffect, useRef } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { CHAT_MAX_ZEICHEN } from '@/chats/grenzen'
import { ReaktionZeichen } from '@/media/reaktion/ReaktionZeichen'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SendeKnopf } from '@/shell/kit/SendeKnopf'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'

const STORY_REAKTIONEN = ['👍', '❤️', '😂', '😮', '😢', '🙏', '😍', '🔥'] as const

interface Props {
  reaktion?: string
  onReaktion: (emoji: string) => void
  /** A question on the story is answered. */
  frage: boolean
  text: string
  /** It is on its way. */
  geht: boolean
  onText: (text: string) => void
  onFokus: (da: boolean) => void
  onSenden: () => void
}

/** What the member says to somebody else's story. */
export function Antworten({ reaktion, onReaktion, frage, text, geht, onText, onFokus, onSenden }: Props) {
  const feld = useRef<TextInputInstance>(null)
  // One half answered waits until the member goes on.
  const gefragt = frage && !text
  useEffect(() => {
    if (gefragt) feld.current?.focus()
  }, [gefragt])
  const platz = frage
    ? t('ui.sa_frage_platz', 'Deine Antwort auf die Frage …')
    : t('ui.sa_platz', 'Antworten …')
  return (
    <>
      <View style={stil.reaktionen}>
        {STORY_REAKTIONEN.map((emoji) => (
          <Tippflaeche
            key={emoji}
            role="button"
            aria-label={t('ew.reagieren', 'Mit {e} reagieren', { e: emoji })}
            aria-pressed={emoji === reaktion}
            onPress={() => onReaktion(emoji)}
            style={[stil.reaktion, emoji === reaktion && stil.gewaehlt]}
          >
            <ReaktionZeichen e={emoji} groesse={24} />
          </Tippflaeche>
        ))}
      </View>
      <View style={stil.zeile}>
        <View style={stil.feld}>
          <Eingabe
            ref={feld}
            placeholder={platz}
            value={text}
            onChangeText={onText}
            maxLength={CHAT_MAX_ZEICHEN}
            onFocus={() => onFokus(true)}
            onBlur={() => onFokus(false)}
            onSubmitEditing={onSenden}
            returnKeyType="send"
          />
        </View>
        <SendeKnopf
          icon="send"
          label={t('ent.senden', 'Senden')}
          disabled={geht || !text.trim()}
          onPress={onSenden}
        />
      </View>
    </>
  )
}

const stil = StyleSheet.create({
  reaktionen: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: ABSTAND.s },
  reaktion: {
    flex: 1,
    maxWidth: 56,
    height: TIPP,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  gewaehlt: { backgroundColor: 'rgba(255,255,255,.25)' },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, padding: ABSTAND.s },
  feld: { flex: 1 },
})
