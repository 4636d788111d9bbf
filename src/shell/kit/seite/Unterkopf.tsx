import { type Href, useRouter } from 'expo-router'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ABSTAND, BREITE, type Breite, RAND } from '../../masse'
import { t } from '../../texte'
import { F } from '../../thema'
import { useGross } from '../../useGross'
import { Icon } from '../Icon'
import { Schrift } from '../Schrift'
import { Tippflaeche } from '../Tippflaeche'
import { zurueckOder } from './zurueckOder'

interface Props {
  titel: string
  unter?: string
  rechts?: ReactNode
  zurueck?: Href
  /** The column of the content below. */
  breite?: Breite
}

/** The header of a screen on top of another; `zurueck` leads on where none lies below. */
export function Unterkopf({ titel, unter, rechts, zurueck = '/(tabs)/entdecken', breite }: Props) {
  const router = useRouter()
  const gross = useGross()
  return (
    <View style={{ borderBottomWidth: 1, borderBottomColor: F.linie }}>
      <View style={[stil.kopf, { maxWidth: BREITE[breite ?? 'formular'] }]}>
        <Tippflaeche
          role="button"
          aria-label={t('g.zurueck', 'Zurück')}
          onPress={() => zurueckOder(router, zurueck)}
        >
          <Icon name="chevron-back" size={26} color={F.milch} />
        </Tippflaeche>
        <View style={stil.text}>
          {titel ? (
            <Schrift role="heading" numberOfLines={2} groesse={18} staerke={800}>
              {titel}
            </Schrift>
          ) : null}
          {unter ? (
            <Schrift art="klein" farbe="nebel" numberOfLines={gross ? 2 : 1}>
              {unter}
            </Schrift>
          ) : null}
        </View>
        {rechts}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 10,
    width: '100%',
    minHeight: 54,
    paddingLeft: ABSTAND.m,
    paddingRight: RAND,
    // A button at the end fits in: the header is as high with it as without.
    paddingVertical: ABSTAND.xs,
  },
  text: { flex: 1 },
})
