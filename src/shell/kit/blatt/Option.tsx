import { StyleSheet, View } from 'react-native'
import { EINFACH_TIPP, useEinfach } from '../../einfach/einfach'
import { F } from '../../thema'
import { Farbverlauf } from '../bild/Farbverlauf'
import { Wahl } from '../feld/Wahl'
import { Icon } from '../Icon'
import { Schrift } from '../Schrift'

interface Props {
  k: string
  l: string
  an: boolean
  mehrfach?: boolean
  onPress: (k: string) => void
}

/** How high each is, chosen or not. */
export const useOptionHoehe = (): number => (useEinfach() ? EINFACH_TIPP : 50)

/** A row of a long choice. */
export function Option({ k, l, an, mehrfach, onPress }: Props) {
  const minHeight = useOptionHoehe()
  return (
    <Wahl
      rolle={mehrfach ? 'checkbox' : 'radio'}
      an={an}
      onPress={() => onPress(k)}
      style={({ pressed }) => [stil.option, { minHeight }, pressed && { backgroundColor: F.pflaumeHell }]}
    >
      <Schrift staerke={an ? 700 : 400} farbe={an ? 'milch' : 'nebel'} style={stil.label}>
        {l}
      </Schrift>
      {an ? (
        <View style={[stil.marke, stil.kreis]}>
          <Farbverlauf abwaerts />
          <Icon name="checkmark" size={16} color="#fff" />
        </View>
      ) : (
        <View style={[stil.marke, stil.leer, { borderColor: F.linie }, !mehrfach && stil.kreis]} />
      )}
    </Wahl>
  )
}

const stil = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 13,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
  label: { flex: 1 },
  marke: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  leer: { borderWidth: 1.5, borderRadius: 7 },
  kreis: { borderRadius: 12 },
})
