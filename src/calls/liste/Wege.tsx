import { Pressable, StyleSheet, View } from 'react-native'
import { EineZeile } from '@/platform/EineZeile'
import { useEinfach } from '@/shell/einfach/einfach'
import { GrossKnopf } from '@/shell/kit/GrossKnopf'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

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
    <Weg icon="call" text={t('wa.anrufen', 'Anrufen')} onPress={onWaehlen} />
    {onPlanen ? <Weg icon="calendar" text={t('wa.anruf_planen', 'Anruf planen')} onPress={onPlanen} /> : null}
    {onVerlinken ? <Weg icon="link" text={t('al.titel', 'Anruflink')} onPress={onVerlinken} /> : null}
    <Weg
      icon={favoriten ? 'heart' : 'heart-outline'}
      text={t('wa.favoriten', 'Favoriten')}
      an={favoriten}
      onPress={onFiltern}
    />
  </View>
)

interface WegProps {
  icon: IconName
  text: string
  /** Switches something, which is on. */
  an?: boolean
  onPress: () => void
}

const Weg = ({ icon, text, an, onPress }: WegProps) => (
  <Pressable
    role="button"
    aria-label={text}
    aria-pressed={an}
    onPress={onPress}
    style={({ pressed }) => [stil.weg, pressed && stil.gedrueckt]}
  >
    <View style={[stil.kreis, { backgroundColor: an ? F.korall : F.pflaumeHell }]}>
      <Icon name={icon} size={24} color={an ? '#fff' : F.korallText} />
    </View>
    <EineZeile groesse={12} bis={0.7} style={[stil.text, { color: F.milch }]}>
      {text}
    </EineZeile>
  </Pressable>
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
  reihe: { flexDirection: 'row', gap: ABSTAND.xs, justifyContent: 'space-between' },
  weg: { flex: 1, maxWidth: 96, alignItems: 'center', gap: ABSTAND.xs },
  kreis: { width: 56, height: 56, borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: '100%', textAlign: 'center' },
  gedrueckt: { opacity: 0.7 },
})
