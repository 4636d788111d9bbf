import { useState } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { EmojiTafel } from './EmojiTafel'
import { ReaktionLeiste } from './ReaktionLeiste'

interface Props {
  /** The member's reaction so far, "" for none; null keeps the picker closed. */
  aktuell: string | null
  /** The caller closes the picker then. */
  onWahl: (emoji: string) => void
  onZu: () => void
}

/** Chooses the reaction to one message. */
export function ReaktionWahl({ aktuell, onWahl, onZu }: Props) {
  const [alle, setAlle] = useState(false)
  const offen = aktuell !== null

  return (
    <>
      <Modal
        visible={offen && !alle}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        onRequestClose={onZu}
      >
        <View style={stil.schicht}>
          <View
            testID="hintergrund"
            style={StyleSheet.absoluteFill}
            onStartShouldSetResponder={() => true}
            onResponderRelease={onZu}
          />
          <ReaktionLeiste aktuell={aktuell ?? ''} onWahl={onWahl} onMehr={() => setAlle(true)} />
        </View>
      </Modal>
      <EmojiTafel
        sichtbar={offen && alle}
        onWahl={(emoji) => {
          setAlle(false)
          onWahl(emoji)
        }}
        onZu={() => {
          setAlle(false)
          onZu()
        }}
      />
    </>
  )
}

const stil = StyleSheet.create({
  schicht: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(10,4,14,.5)' },
})
