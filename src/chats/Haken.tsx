import { Text } from 'react-native'
import { t } from '@/shell/texte'
import type { Zustellung } from './typen'

/** How far one's own message has come. */
export function Haken({ status, fontSize }: { status: Zustellung; fontSize: number }) {
  const gelesen = status === 'gelesen'
  return (
    <Text
      role="img"
      aria-label={hakenText(status)}
      style={{ fontSize, color: gelesen ? '#b5ecff' : 'rgba(255,255,255,.7)' }}
    >
      {status === 'gesendet' ? '  ✓' : '  ✓✓'}
    </Text>
  )
}

export function hakenText(status: Zustellung): string {
  if (status === 'gelesen') return t('pe.haken_gelesen', 'gelesen')
  if (status === 'zugestellt') return t('pe.haken_zugestellt', 'zugestellt')
  return t('pe.haken_gesendet', 'gesendet')
}
