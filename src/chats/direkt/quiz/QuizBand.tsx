import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, BREITE } from '@/shell/masse'
import { F } from '@/shell/thema'
import { bandText } from './bandText'
import { Quiz } from './Quiz'
import type { ChatQuiz } from './typen'

interface Props {
  chat: string
  name: string
  quiz: ChatQuiz
}

/** The quiz of the two, above their talk: a chat opens at its end, where both see it. */
export function QuizBand({ chat, name, quiz }: Props) {
  const [offen, setOffen] = useState(false)
  return (
    <>
      <Tippflaeche role="button" onPress={() => setOffen(true)} style={[stil.band, { borderColor: F.linie }]}>
        <Icon name="game-controller-outline" size={18} color={F.korallText} />
        <Schrift art="neben" staerke={600} style={stil.text}>
          {bandText(quiz, name)}
        </Schrift>
        <Icon name="chevron-forward" size={16} color={F.nebel} />
      </Tippflaeche>
      {offen ? <Quiz chat={chat} name={name} onZu={() => setOffen(false)} /> : null}
    </>
  )
}

const stil = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: ABSTAND.s,
    width: '100%',
    maxWidth: BREITE.liste,
    minHeight: 44,
    paddingHorizontal: ABSTAND.l,
    paddingVertical: ABSTAND.s,
    borderBottomWidth: 1,
  },
  text: { flex: 1 },
})
