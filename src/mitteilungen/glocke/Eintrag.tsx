import { Pressable, StyleSheet, View } from 'react-native'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { kurz } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGross } from '@/shell/useGross'
import type { Benachrichtigung } from '../typen'
import { eintragIcon, eintragText } from './eintrag'

interface Props {
  eintrag: Benachrichtigung
  /** None for one that only informs. */
  onPress?: () => void
}

export function Eintrag({ eintrag, onPress }: Props) {
  const { art, wann, gelesen } = eintrag
  const text = eintragText(eintrag)
  const einfach = useEinfach()
  const gross = useGross()
  const rahmen = { borderColor: gelesen ? F.linie : `${F.korall}80` }
  const inhalt = (
    <>
      <Icon name={eintragIcon(art)} size={sg(20, einfach)} color={gelesen ? F.nebel : F.korallText} />
      {/* Beside large type the time would leave a long word no room. */}
      <View style={[stil.worte, gross && stil.untereinander]}>
        <Schrift groesse={15} staerke={gelesen ? 400 : 700} style={!gross && stil.text}>
          {text}
        </Schrift>
        <Schrift art="klein" farbe="nebel">
          {kurz(wann)}
        </Schrift>
      </View>
      {onPress ? <Icon name="chevron-forward" size={18} color={F.nebel} /> : null}
    </>
  )
  return onPress ? (
    <Pressable
      role="button"
      aria-label={gelesen ? undefined : `${t('hw.neu', 'Neu')}: ${text}, ${kurz(wann)}`}
      onPress={onPress}
      style={({ pressed }) => [stil.zeile, rahmen, pressed && { backgroundColor: F.pflaumeHell }]}
    >
      {inhalt}
    </Pressable>
  ) : (
    <View accessible aria-label={text} style={[stil.zeile, rahmen]}>
      {inhalt}
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: 56,
    padding: ABSTAND.m,
    borderRadius: R.mittel,
    borderWidth: 1,
  },
  worte: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  untereinander: { flexDirection: 'column', alignItems: 'flex-start', gap: ABSTAND.xs },
  text: { flex: 1 },
})
