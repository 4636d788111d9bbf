import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { BioBefund } from '../typen'

/** How the bio reads to Pimo. */
export const Biobefund = ({ befund: { gesamt, staerke, befunde = [] } }: { befund: BioBefund }) => (
  <View aria-live="polite" style={stil.befund}>
    <Schrift role="heading" aria-level={3} staerke={700}>
      {urteil(gesamt)}
    </Schrift>
    {staerke ? <Schrift art="neben" farbe="minzeText">{`✓ ${staerke}`}</Schrift> : null}
    {befunde.map(({ hinweis }) => (
      <Schrift key={hinweis} art="neben">{`• ${hinweis}`}</Schrift>
    ))}
  </View>
)

function urteil(gesamt: string): string {
  if (gesamt === 'gut') return t('app.gut_so', 'Gut so.')
  if (gesamt === 'ok') return t('app.passt_hinweise', 'Passt — ein paar Hinweise:')
  return gesamt === 'ueberarbeiten' ? t('app.ueberarbeiten', 'Lohnt sich zu überarbeiten:') : ''
}

const stil = StyleSheet.create({ befund: { gap: ABSTAND.s } })
