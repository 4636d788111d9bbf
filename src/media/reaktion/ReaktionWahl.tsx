import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Daneben } from '@/shell/kit/blatt/Daneben'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { t } from '@/shell/texte'
import { EmojiTafel } from '../emoji/EmojiTafel'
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
      <Schicht offen={offen && !alle} name={t('emoji.waehlen', 'Emoji auswählen')} onZu={onZu}>
        <View style={stil.schicht}>
          <Daneben onZu={onZu} />
          <ReaktionLeiste aktuell={aktuell ?? ''} onWahl={onWahl} onMehr={() => setAlle(true)} />
        </View>
      </Schicht>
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
