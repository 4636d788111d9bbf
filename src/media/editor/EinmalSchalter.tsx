import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

interface Props {
  an: boolean
  onChange: (an: boolean) => void
}

/** Whether the picture opens once or stays in the chat. */
export const EinmalSchalter = ({ an, onChange }: Props) => (
  <Tippflaeche
    role="switch"
    aria-label={t('cm.einmal', 'Einmal ansehen')}
    aria-checked={an}
    onPress={() => onChange(!an)}
    style={[stil.schalter, { backgroundColor: an ? F.korall : 'rgba(255,255,255,.16)' }]}
  >
    <Schrift staerke={800} farbe="#ffffff" numberOfLines={1}>
      {an ? '1×' : '∞'}
    </Schrift>
    <Schrift art="leiste" farbe="#ffffff" style={stil.wort}>
      {an ? t('cm.einmal', 'Einmal ansehen') : t('cm.bleibt', 'Bleibt im Chat')}
    </Schrift>
  </Tippflaeche>
)

const stil = StyleSheet.create({
  schalter: { width: 72, alignItems: 'center', paddingVertical: 4, borderRadius: R.mittel },
  wort: { textAlign: 'center' },
})
