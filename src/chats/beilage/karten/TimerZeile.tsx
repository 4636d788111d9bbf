import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { BildProps } from '../../inhalt/Ansicht'
import { timerText } from '../../timerWaehlen'

/** Says who lets new messages vanish. */
export function TimerZeile({ nachricht: { beilage: b, von_mir } }: BildProps) {
  if (b?.art !== 'timer') return null
  const wer = von_mir ? t('cb.t_du', 'Du') : b.wer || '?'
  return (
    <Schrift art="neben" farbe="nebel" style={[stil.zeile, { backgroundColor: F.nacht }]}>
      ⏱{' '}
      {b.sekunden
        ? t('cb.t_an', '{wer} hat selbstlöschende Nachrichten eingeschaltet: {dauer}', {
            wer,
            dauer: timerText(b.sekunden),
          })
        : t('cb.t_aus_hinweis', '{wer} hat selbstlöschende Nachrichten ausgeschaltet', { wer })}
    </Schrift>
  )
}

const stil = StyleSheet.create({
  zeile: {
    alignSelf: 'center',
    maxWidth: '80%',
    marginVertical: ABSTAND.s,
    paddingHorizontal: ABSTAND.s,
    borderRadius: R.klein,
    overflow: 'hidden',
    textAlign: 'center',
  },
})
