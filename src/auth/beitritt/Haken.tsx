import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon } from '@/shell/kit/Icon'
import { ABSTAND } from '@/shell/masse'
import { F } from '@/shell/thema'
import { type Satz, SatzMitLink } from './SatzMitLink'

interface Props extends Satz {
  an: boolean
  setzen: (an: boolean) => void
}

/** Something to agree to, whose sentence leads to the page that says more. */
export function Haken({ an, setzen, ...satz }: Props) {
  const wechseln = () => setzen(!an)
  return (
    <View style={stil.zeile}>
      <Wahl
        an={an}
        onPress={wechseln}
        aria-label={satz.satz(satz.wort)}
        style={[
          stil.kasten,
          { borderColor: an ? F.korall : F.nebel, backgroundColor: an ? F.korall : F.nacht },
        ]}
      >
        {an ? <Icon name="checkmark" size={18} color="#fff" /> : null}
      </Wahl>
      {/* The box alone speaks: a link can't stand within it. */}
      <SatzMitLink {...satz} onPress={wechseln} style={stil.satz} />
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'flex-start', gap: ABSTAND.m, paddingVertical: ABSTAND.xs },
  kasten: {
    width: 24,
    height: 24,
    borderRadius: 6,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  satz: { flex: 1 },
})
