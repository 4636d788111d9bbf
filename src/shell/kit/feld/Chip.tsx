import { StyleSheet } from 'react-native'
import { EINFACH_TIPP, useEinfach } from '../../einfach/einfach'
import { F, R } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Schrift } from '../Schrift'
import { Wahl, type WahlProps } from './Wahl'

interface Props extends Pick<WahlProps, 'onPress' | 'rolle'> {
  text: string
  an?: boolean
  /** What it is about, where its words don't say so. */
  label?: string
  /** What the screen reader says instead of a sign. */
  name?: string
}

export function Chip({ text, an = false, label, name, ...wahl }: Props) {
  const einfach = useEinfach()
  return (
    <Wahl
      an={an}
      aria-label={label ? `${label}: ${name ?? text}` : name}
      {...wahl}
      style={[stil.chip, einfach && stil.einfach, !an && { backgroundColor: F.nacht, borderColor: F.linie }]}
    >
      {an && <Farbverlauf rand={1} />}
      <Schrift aria-hidden={name !== undefined} art="neben" staerke={600} farbe={an ? '#fff' : 'nebel'}>
        {text}
      </Schrift>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  chip: {
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: R.pille,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  einfach: { minHeight: EINFACH_TIPP, justifyContent: 'center' },
})
