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
  return (
    <Schrift art="neben" farbe="nebel" style={[stil.zeile, { backgroundColor: F.nacht }]}>
      ⏱ {von_mir ? meine(b.sekunden) : seine(b.sekunden, b.wer || '?')}
    </Schrift>
  )
}

const meine = (sekunden: number): string =>
  sekunden
    ? t('cb.t_an_ich', 'Du hast selbstlöschende Nachrichten eingeschaltet: {dauer}', {
        dauer: timerText(sekunden),
      })
    : t('cb.t_aus_ich', 'Du hast selbstlöschende Nachrichten ausgeschaltet')

const seine = (sekunden: number, wer: string): string =>
  sekunden
    ? t('cb.t_an', '{wer} hat selbstlöschende Nachrichten eingeschaltet: {dauer}', {
        wer,
        dauer: timerText(sekunden),
      })
    : t('cb.t_aus_hinweis', '{wer} hat selbstlöschende Nachrichten ausgeschaltet', { wer })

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
