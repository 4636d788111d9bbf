import { StyleSheet } from 'react-native'
import { EINFACH_TIPP, useEinfach } from '@/shell/einfach/einfach'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Wahl as Tippwahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { F, R } from '@/shell/thema'

interface Props {
  text: string
  unter?: string
  an: boolean
  /** It can't be chosen. */
  aus?: boolean
  onPress: () => void
}

/** One of several to choose from, with a second line that says more. */
export function Wahl({ text, unter, an, aus = false, onPress }: Props) {
  const minHeight = useEinfach() ? EINFACH_TIPP : TIPP
  const farben = an ? { borderColor: 'transparent' } : { borderColor: F.linie, backgroundColor: F.nacht }
  return (
    <Tippwahl
      rolle="radio"
      an={an}
      disabled={aus}
      aria-disabled={aus}
      onPress={onPress}
      style={[stil.knopf, { minHeight }, farben]}
    >
      {an ? <Farbverlauf rand={1} /> : null}
      <Schrift art="neben" staerke={700} farbe={an ? '#fff' : aus ? 'nebel' : 'milch'}>
        {text}
      </Schrift>
      {unter ? (
        <Schrift art="klein" farbe={an ? '#fff' : 'nebel'}>
          {unter}
        </Schrift>
      ) : null}
    </Tippwahl>
  )
}

const stil = StyleSheet.create({
  knopf: {
    maxWidth: '100%',
    justifyContent: 'center',
    paddingVertical: ABSTAND.s,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: R.mittel,
    overflow: 'hidden',
  },
})
