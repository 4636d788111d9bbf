import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { F, type Palette, R } from '@/shell/thema'

const WORTE: Record<string, () => [text: string, farbe: keyof Palette]> = {
  offen: () => [t('partnerportal.bu_offen', 'offen'), 'goldText'],
  bestaetigt: () => [t('partnerportal.bu_bestaetigt', 'bestätigt'), 'minzeText'],
  angenommen: () => [t('partnerportal.st_angenommen', 'angenommen'), 'minzeText'],
  abgelehnt: () => [t('partnerportal.bu_abgelehnt', 'abgelehnt'), 'korallText'],
  storniert: () => [t('partnerportal.bu_storniert', 'storniert'), 'nebel'],
  zurueckgezogen: () => [t('partnerportal.st_zurueckgezogen', 'zurückgezogen'), 'nebel'],
}

/** How a booking or a request stands. */
export function StatusPille({ status, erschienen = false }: { status: string; erschienen?: boolean }) {
  const [text, farbe] = erschienen
    ? ([`${t('partnerportal.ka_erschienen', 'erschienen')} ✓`, 'minzeText'] as const)
    : (WORTE[status]?.() ?? ([status, 'nebel'] as const))
  return (
    <View style={[stil.pille, { borderColor: F[farbe] }]}>
      <Schrift art="klein" staerke={700} farbe={farbe}>
        {text}
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  pille: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: R.pille,
  },
})
