import { StyleSheet, View } from 'react-native'
import { useEinfach } from '@/shell/einfach/einfach'
import { Chip } from '@/shell/kit/feld/Chip'
import { GrossKnopf } from '@/shell/kit/GrossKnopf'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'

interface Props {
  onWaehlen: () => void
  /** Missing where the member can't. */
  onPlanen?: () => void
  onVerlinken?: () => void
  /** The favourites alone show. */
  favoriten: boolean
  onFiltern: () => void
}

/** The ways to a new call, and to a shorter list. */
export function Wege(props: Props) {
  return useEinfach() ? <Grosse {...props} /> : <Kleine {...props} />
}

const Kleine = ({ onWaehlen, onPlanen, onVerlinken, favoriten, onFiltern }: Props) => (
  <View style={[stil.wege, stil.reihe]}>
    <Knopf klein icon="call" titel={t('wa.neuer_anruf', 'Neuer Anruf')} onPress={onWaehlen} />
    {onPlanen ? (
      <Knopf klein leise icon="calendar" titel={t('wa.anruf_planen', 'Anruf planen')} onPress={onPlanen} />
    ) : null}
    {onVerlinken ? (
      <Knopf klein leise icon="link" titel={t('al.titel', 'Anruflink')} onPress={onVerlinken} />
    ) : null}
    <Chip an={favoriten} text={t('wa.favoriten', 'Favoriten')} onPress={onFiltern} />
  </View>
)

const Grosse = ({ onWaehlen, onPlanen, favoriten, onFiltern }: Props) => (
  <View style={stil.wege}>
    <GrossKnopf voll icon="call" titel={t('ea.jemanden_anrufen', 'Jemanden anrufen')} onPress={onWaehlen} />
    {onPlanen ? (
      <GrossKnopf
        voll
        leise
        icon="calendar"
        titel={t('wa.anruf_planen', 'Anruf planen')}
        onPress={onPlanen}
      />
    ) : null}
    <GrossKnopf
      voll
      leise
      icon={favoriten ? 'heart' : 'heart-outline'}
      titel={
        favoriten ? t('ea.alle_anrufe', 'Alle Anrufe zeigen') : t('ea.nur_favoriten', 'Nur Favoriten zeigen')
      }
      onPress={onFiltern}
    />
  </View>
)

const stil = StyleSheet.create({
  wege: { gap: ABSTAND.s, paddingHorizontal: RAND, paddingVertical: ABSTAND.m },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
})
