import { lazy, Suspense } from 'react'
import { StyleSheet, View } from 'react-native'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { RAND } from '@/shell/masse'
import { t } from '@/shell/texte'

/** It brings the choice of a photo along. */
const AussehenWahl = lazy(async () => ({ default: (await import('./AussehenWahl')).AussehenWahl }))

interface Props {
  /** The chat's key, as `useChatAussehen` takes it. */
  chat: string
  offen: boolean
  onZu: () => void
}

/** Gives a chat colours and a background of its own, which the member alone sees. The chat behind it follows. */
export function AussehenBlatt({ chat, offen, onZu }: Props) {
  return (
    <Blatt
      hoch
      offen={offen}
      titel={`🎨 ${t('cd.menue', 'Design für diesen Chat')}`}
      unter={t(
        'cd.text2',
        'Nur für dich: die Farbe deiner Nachrichten und der Hintergrund in diesem Chat. «Standard» nimmt deine Darstellung für alle Chats.',
      )}
      onClose={onZu}
    >
      <Suspense
        fallback={
          <View style={stil.laedt}>
            <Umrisse art="karten" />
          </View>
        }
      >
        <AussehenWahl chat={chat} />
      </Suspense>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  // The sheet opens as high as it will be.
  laedt: { height: 600, flexShrink: 1, paddingHorizontal: RAND, overflow: 'hidden' },
})
