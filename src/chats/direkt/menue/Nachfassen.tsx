import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { Coach } from './Coach'
import { Pimozeichen } from './CoachKnopf'

interface Props {
  chat: string
  name: string
}

/** Offers help with a second line when the first has stood alone for days. */
export function Nachfassen({ chat, name }: Props) {
  const [offen, setOffen] = useState(false)
  return (
    <>
      <Tippflaeche role="button" onPress={() => setOffen(true)} style={stil.zeile}>
        <Pimozeichen />
        <Schrift art="neben" style={stil.text}>
          {t('chat.nachfassen', 'Seit zwei Tagen still — soll ich dir einen zweiten Satz vorschlagen?')}
        </Schrift>
        <Icon name="chevron-forward" size={16} color={F.nebel} />
      </Tippflaeche>
      {offen ? (
        <Coach
          chat={chat}
          frage={t(
            'js.nachfassen_frage',
            'Seit zwei Tagen keine Antwort von {name}. Schlag mir einen lockeren, kurzen zweiten Satz vor — ohne Druck.',
            { name },
          )}
          onZu={() => setOffen(false)}
        />
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
  },
  text: { flex: 1 },
})
