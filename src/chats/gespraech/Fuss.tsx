import { StyleSheet, Text, View } from 'react-native'
import { WEISS } from '@/shell/aussehen/kontrast'
import { GOLD, useBlase } from '@/shell/aussehen/useBlase'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { Haken } from '../Haken'
import type { Nachricht } from '../typen'
import { zustellung } from '../zustellung'
import { uebersetzbar } from './fussDaneben'

interface Props {
  nachricht: Nachricht
  /** It stands on the chat's own ground, whatever that is, and brings one along. */
  ohneGrund?: boolean
  /** It lies on a picture. */
  aufBild?: boolean
  onUebersetzen?: (nachricht: Nachricht) => void
}

/** The small print of a message: the way to its translation, its time, and how far it has come. */
export function Fuss({ nachricht, ohneGrund, aufBild, onUebersetzen }: Props) {
  const { von_mir, at, markiert, bearbeitet, geloescht, unterwegs } = nachricht
  const status = zustellung(nachricht)
  const farben = useBlase(von_mir)
  const schrift = ohneGrund || aufBild ? WEISS : farben.neben
  return (
    <View style={[stil.fuss, ohneGrund && stil.schild]}>
      {onUebersetzen && uebersetzbar(nachricht) ? (
        <Tippflaeche role="button" onPress={() => onUebersetzen(nachricht)}>
          <Schrift art="klein" numberOfLines={1} farbe="nebel" style={stil.link}>
            {t('chat.uebersetzen', 'Übersetzen')}
          </Schrift>
        </Tippflaeche>
      ) : null}
      <Schrift art="klein" numberOfLines={1} farbe={schrift} style={stil.zeit}>
        {markiert ? <Text style={{ color: schrift === WEISS ? GOLD : farben.stern }}>★ </Text> : null}
        {bearbeitet && !geloescht ? `${t('gc.bearbeitet', 'bearbeitet')} ` : null}
        {uhr(at)}
      </Schrift>
      {status || (unterwegs && nachricht.status) ? (
        <Haken status={status} laeuft={!unterwegs?.fehler} schrift={schrift} />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  fuss: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  link: { marginRight: ABSTAND.m, textDecorationLine: 'underline' },
  zeit: { marginLeft: 'auto' },
  schild: {
    flexGrow: 0,
    alignSelf: 'flex-end',
    marginLeft: 'auto',
    paddingHorizontal: ABSTAND.s,
    paddingVertical: 2,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.6)',
  },
})
