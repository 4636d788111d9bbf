import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { Coach } from './Coach'

/** The way to the coach in the header, where there is nothing to call by. */
export function CoachKnopf({ chat }: { chat: string }) {
  const [offen, setOffen] = useState(false)
  return (
    <>
      <Tippflaeche
        role="button"
        aria-label={t('chat.coach_titel', 'PIMO als Coach')}
        onPress={() => setOffen(true)}
        style={[stil.pille, { backgroundColor: F.pflaumeHell }]}
      >
        <Pimozeichen />
        <Schrift art="neben" staerke={700}>
          PIMO
        </Schrift>
      </Tippflaeche>
      {offen ? <Coach chat={chat} onZu={() => setOffen(false)} /> : null}
    </>
  )
}

export const Pimozeichen = () => (
  <View aria-hidden style={stil.zeichen}>
    <Farbverlauf />
    <Schrift allowFontScaling={false} art="klein" staerke={800} farbe="#fff">
      P
    </Schrift>
  </View>
)

const stil = StyleSheet.create({
  pille: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.xs,
    paddingVertical: ABSTAND.xs,
    paddingLeft: ABSTAND.xs,
    paddingRight: ABSTAND.m,
    borderRadius: R.pille,
  },
  zeichen: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
})
