import { Pressable, StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { R } from '@/shell/thema'

interface Props {
  icon: IconName
  label: string
  onPress: () => void
  /** Switches something, which is on. */
  an?: boolean
  art?: 'annehmen' | 'auflegen'
  /** Its label stands below it. */
  benannt?: boolean
}

const GRUND = { annehmen: '#15803d', auflegen: '#d92d3a' }

/** A round button on the dark ground of a call. */
export function Anrufknopf({ icon, label, onPress, an, art, benannt }: Props) {
  const groesse = art ? 72 : 56
  const backgroundColor = art ? GRUND[art] : an ? '#fff' : '#4a3360cc'
  return (
    <View style={stil.mit}>
      <Pressable
        role="button"
        aria-label={label}
        aria-pressed={an}
        onPress={onPress}
        style={({ pressed }) => [
          stil.knopf,
          { width: groesse, height: groesse, backgroundColor },
          pressed && stil.gedrueckt,
        ]}
      >
        <View style={art === 'auflegen' && icon === 'call' && stil.abgelegt}>
          <Icon name={icon} size={art ? 32 : 26} color={an && !art ? '#160a1c' : '#fff'} />
        </View>
      </Pressable>
      {benannt ? (
        <Schrift aria-hidden art="neben" farbe="#ffffff">
          {label}
        </Schrift>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  mit: { alignItems: 'center', gap: ABSTAND.s },
  knopf: { borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  gedrueckt: { opacity: 0.7 },
  // The receiver lies down.
  abgelegt: { transform: [{ rotate: '135deg' }] },
})
