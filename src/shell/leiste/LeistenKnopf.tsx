import { StyleSheet, Text, View } from 'react-native'
import { EineZeile } from '@/platform/EineZeile'
import { useEinfach } from '../einfach/einfach'
import { Wahl } from '../kit/feld/Wahl'
import { Icon } from '../kit/Icon'
import { F } from '../thema'
import { PlusIcon } from './PlusIcon'
import { REITER_BILD } from './reiterBild'
import type { Reiter } from './reiterPlan'

const SCHMAL = 56

interface Props {
  reiter: Reiter | 'mehr'
  offen: boolean
  breite: number
  onPress: () => void
  schild?: Schild
}

/** A count on the corner of the picture. */
export interface Schild {
  text: string
  /** What a screen reader says of it, after the tab's name. */
  gesprochen: string
  grund: string
  farbe: string
}

export function LeistenKnopf({ reiter, offen, breite, onPress, schild }: Props) {
  const einfach = useEinfach()
  const { titel, icon, groesse } = REITER_BILD[reiter]
  const ruhig = einfach ? F.milch : F.nebel
  const farbe = offen ? F.korallText : ruhig

  if (reiter === 'plus') {
    return (
      <Wahl rolle="tab" an={false} aria-label={titel()} onPress={onPress} style={stil.knopf}>
        <PlusIcon />
      </Wahl>
    )
  }
  return (
    <Wahl
      rolle="tab"
      an={offen}
      aria-label={schild && `${titel()}, ${schild.gesprochen}`}
      onPress={onPress}
      style={[stil.knopf, stil.wortZuerst]}
    >
      <EineZeile
        groesse={labelGroesse(einfach, breite)}
        bis={0.7}
        allowFontScaling={false}
        style={[stil.label, { maxWidth: breite - 2, color: farbe, fontWeight: einfach ? '800' : '700' }]}
      >
        {titel()}
      </EineZeile>
      <View style={{ height: einfach ? 32 : 26, justifyContent: 'center' }}>
        <Icon name={icon[offen ? 0 : 1]} size={einfach ? 30 : groesse} color={farbe} />
        {schild && (
          <View style={[stil.schild, { backgroundColor: schild.grund, borderColor: F.pflaume }]}>
            <Text allowFontScaling={false} style={[stil.zahl, { color: schild.farbe }]}>
              {schild.text}
            </Text>
          </View>
        )}
      </View>
    </Wahl>
  )
}

function labelGroesse(einfach: boolean, breite: number): number {
  if (einfach) return 16
  return breite < SCHMAL ? 10 : 11
}

const stil = StyleSheet.create({
  knopf: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  // Read in the order in which a screen reader says it: the name, then the count.
  wortZuerst: { flexDirection: 'column-reverse' },
  schild: {
    position: 'absolute',
    top: -7,
    left: '55%',
    minWidth: 22,
    height: 22,
    borderWidth: 2,
    borderRadius: 11,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  zahl: { fontSize: 11, fontWeight: '800' },
  label: { textAlign: 'center' },
})
