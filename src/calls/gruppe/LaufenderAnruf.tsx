import { StyleSheet } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { LaufenderGruppenanruf } from '../typen'
import { gruppenanrufBeitreten } from './beitritt'
import { drinText } from './gruppentexte'

interface Props {
  anruf: LaufenderGruppenanruf
  /** Whose call it is, where the screen does not say so. */
  wessen?: string
}

/** Others are talking already: a tap joins them. */
export function LaufenderAnruf({ anruf: { id, video, drin, gruppe }, wessen }: Props) {
  return (
    <Tippflaeche
      role="button"
      onPress={() => gruppenanrufBeitreten(id, { video, gruppe })}
      style={({ pressed }) => [stil.band, pressed && stil.gedrueckt]}
    >
      <Icon name={video ? 'videocam' : 'call'} size={20} color="#fff" />
      <Schrift art="neben" farbe="#ffffff" style={stil.text}>
        {[wessen ?? t('ga.laeuft', 'Laufender Gruppenanruf'), drinText(drin)].join(' · ')}
      </Schrift>
      <Schrift art="neben" staerke={700} farbe="#ffffff">
        {t('ga.beitreten', 'Beitreten')}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: ABSTAND.m,
    width: '100%',
    maxWidth: BREITE.liste,
    minHeight: 48,
    paddingHorizontal: RAND,
    paddingVertical: ABSTAND.s,
    backgroundColor: '#15803d',
  },
  gedrueckt: { opacity: 0.8 },
  text: { flex: 1 },
})
