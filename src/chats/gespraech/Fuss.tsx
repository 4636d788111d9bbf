import { Pressable, StyleSheet, Text, View } from 'react-native'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { uhr } from '@/shell/schreibweise/zeit'
import { sprache, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useNach } from '@/shell/useNach'
import { Haken } from '../Haken'
import { hatWorte } from '../hatWorte'
import { istAnfrage } from '../istAnfrage'
import type { Nachricht } from '../typen'
import { zustellung } from '../zustellung'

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
  const { id, von_mir, at, markiert, bearbeitet, geloescht, uebersetzungen, unterwegs } = nachricht
  const uebersetzbar =
    onUebersetzen && !von_mir && hatWorte(nachricht) && !istAnfrage(id) && !uebersetzungen?.[sprache]
  const status = zustellung(nachricht)
  const fontSize = sg(11, useEinfach())
  const laeuft = unterwegs !== undefined && !unterwegs.fehler
  // Mostly it is there sooner, and nothing flashes up.
  const langsam = useNach(laeuft ? 1 : 0) && laeuft
  return (
    <View style={[stil.fuss, ohneGrund && stil.schild]}>
      {uebersetzbar ? (
        <Pressable role="button" hitSlop={14} onPress={() => onUebersetzen(nachricht)}>
          <Text style={[stil.link, { color: F.nebel, fontSize }]}>{t('chat.uebersetzen', 'Übersetzen')}</Text>
        </Pressable>
      ) : null}
      <Text
        aria-live={laeuft ? 'polite' : undefined}
        style={[
          stil.zeit,
          { color: von_mir || ohneGrund || aufBild ? 'rgba(255,255,255,.8)' : F.nebel, fontSize },
        ]}
      >
        {markiert ? <Text style={stil.stern}>★ </Text> : null}
        {bearbeitet && !geloescht ? `${t('gc.bearbeitet', 'bearbeitet')} ` : null}
        {langsam ? t('gc.unterwegs', 'Wird gesendet …') : uhr(at)}
      </Text>
      {status ? <Haken status={status} fontSize={fontSize} /> : null}
      {unterwegs && !langsam && !status && nachricht.status ? <HakenPlatz fontSize={fontSize} /> : null}
    </View>
  )
}

/** Keeps the bubble's width as the first tick comes. */
const HakenPlatz = ({ fontSize }: { fontSize: number }) => (
  <Text aria-hidden style={{ fontSize, opacity: 0 }}>
    {'  ✓'}
  </Text>
)

const stil = StyleSheet.create({
  fuss: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end' },
  link: { marginRight: 10, textDecorationLine: 'underline' },
  zeit: { marginLeft: 'auto' },
  stern: { color: '#ffd75e' },
  schild: {
    flexGrow: 0,
    marginLeft: 'auto',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.6)',
  },
})
