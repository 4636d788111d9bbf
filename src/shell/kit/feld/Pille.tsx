import { StyleSheet } from 'react-native'
import { EINFACH_TIPP, useEinfach } from '../../einfach/einfach'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Schrift } from '../Schrift'
import { Wahl, type WahlProps } from './Wahl'

interface Props extends Pick<WahlProps, 'onPress' | 'rolle'> {
  text: string
  an?: boolean
  gross?: boolean
}

export function Pille({ text, an = false, gross, ...wahl }: Props) {
  const einfach = useEinfach()
  return (
    <Wahl
      an={an}
      {...wahl}
      style={[
        stil.pille,
        gross && stil.gross,
        einfach && stil.einfach,
        !an && { backgroundColor: F.nacht, borderColor: F.linie },
      ]}
    >
      {an && <Farbverlauf rand={1} />}
      <Schrift groesse={gross ? 17 : 15} staerke={an ? 700 : 600} farbe={an ? '#fff' : 'milch'}>
        {text}
      </Schrift>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  pille: {
    maxWidth: '100%',
    paddingVertical: 11,
    paddingHorizontal: 18,
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  einfach: { minHeight: EINFACH_TIPP, justifyContent: 'center' },
  gross: { paddingVertical: 14, paddingHorizontal: 22 },
})
