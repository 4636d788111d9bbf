import type { ReactNode } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { EINFACH_TIPP, useEinfach } from '../../einfach/einfach'
import { TIPP } from '../../masse'
import { t } from '../../texte'
import { F } from '../../thema'
import { useGross } from '../../useGross'
import { Schalter } from '../feld/Schalter'
import { Wahl } from '../feld/Wahl'
import { Icon, type IconName } from '../Icon'
import { Schrift } from '../Schrift'

interface Beschriftung {
  titel: string
  unter?: string
  icon?: IconName
  /** For the screen reader, where title and second line together say too much. */
  name?: string
  /** Its change is on the way. */
  laeuft?: boolean
  gesperrt?: boolean
  /** What it does can't be taken back. */
  gefahr?: boolean
  letzte?: boolean
}

interface Umschalten {
  an: boolean
  onWechsel: (an: boolean) => void
}

interface Oeffnen {
  /** The value as it stands; without any yet, an empty one asks for a choice. */
  wert?: string | null
  /** A sign before the arrow, such as a count. */
  schild?: ReactNode
  onPress: () => void
}

/** A row of settings: it turns a switch, or leads to where its value is chosen. All of it answers to a tap. */
export function Einstellung(props: Beschriftung & (Umschalten | Oeffnen)) {
  const { titel, unter, icon, name, laeuft, gesperrt, gefahr, letzte } = props
  // A switch often asks a whole sentence, which reads badly in bold.
  const satz = 'an' in props && !unter
  const einfach = useEinfach()
  const gross = useGross()
  const minHeight = einfach ? EINFACH_TIPP : TIPP
  const zeile = {
    'aria-label': name,
    'aria-busy': laeuft,
    disabled: gesperrt || laeuft,
    style: ({ pressed }: { pressed: boolean }) => [
      stil.zeile,
      { minHeight },
      // A breath of the text colour shows on both palettes.
      !letzte && { borderBottomWidth: 1, borderBottomColor: `${F.milch}0f` },
      pressed && { backgroundColor: `${F.milch}08` },
      gesperrt && stil.gesperrt,
    ],
  }
  const worte = (wert?: ReactNode) => (
    <>
      {icon && <Icon name={icon} size={20} color={gefahr ? F.rotText : F.nebel} />}
      <View style={stil.worte}>
        <Schrift groesse={15} staerke={satz ? 400 : 600} farbe={gefahr ? 'rot' : 'milch'}>
          {titel}
        </Schrift>
        {unter ? (
          <Schrift art="klein" farbe="nebel">
            {unter}
          </Schrift>
        ) : null}
        {wert}
      </View>
    </>
  )

  if ('an' in props) {
    const { an, onWechsel } = props
    return (
      <Wahl rolle="switch" an={an} onPress={() => onWechsel(!an)} {...zeile}>
        {worte()}
        {laeuft ? <ActivityIndicator aria-hidden color={F.korall} /> : <Schalter an={an} />}
      </Wahl>
    )
  }
  const { wert, schild, onPress } = props
  const stand =
    wert === undefined ? null : (
      <Schrift
        art="neben"
        farbe={wert ? 'nebel' : 'korall'}
        numberOfLines={gross ? undefined : 1}
        style={!gross && stil.wert}
      >
        {wert || t('app.waehlen', 'Wählen')}
      </Schrift>
    )
  return (
    <Pressable role="button" onPress={onPress} {...zeile}>
      {/* Side by side, large type leaves neither words nor value enough room. */}
      {worte(gross && stand)}
      {gross ? null : stand}
      {schild}
      {laeuft ? (
        <ActivityIndicator aria-hidden color={F.korall} />
      ) : (
        <Icon name="chevron-forward" size={18} color={F.nebel} />
      )}
    </Pressable>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 13,
    // Its words stand on the line of what is around; a press tints a little more.
    paddingHorizontal: 4,
    marginHorizontal: -4,
  },
  worte: { flex: 1, gap: 1 },
  wert: { maxWidth: '45%' },
  gesperrt: { opacity: 0.5 },
})
