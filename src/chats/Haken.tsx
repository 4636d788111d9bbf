import { Text, View } from 'react-native'
import { WEISS } from '@/shell/aussehen/kontrast'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useNach } from '@/shell/useNach'
import type { Zustellung } from './typen'

interface Props {
  /** None until the back end has the message. */
  status?: Zustellung
  /** It is on its way there. */
  laeuft?: boolean
  /** Of the small print around it: white, or dark on a light bubble. */
  schrift: string
}

/** How far one's own message has come. */
export function Haken({ status, laeuft, schrift }: Props) {
  const gelesen = status === 'gelesen'
  return (
    <View style={{ marginLeft: ABSTAND.xs }}>
      <Schrift
        role={status && 'img'}
        aria-label={status && hakenText(status)}
        aria-hidden={!status}
        numberOfLines={1}
        groesse={13}
        staerke={gelesen ? 800 : 400}
        farbe={hakenFarbe(schrift, gelesen)}
      >
        {/* Both have their room from the start: the bubble does not grow as they come. */}
        {status === 'gesendet' || !status ? <Text style={UNSICHTBAR}>✓</Text> : '✓'}
        {status ? '✓' : <Text style={UNSICHTBAR}>✓</Text>}
      </Schrift>
      {!status && laeuft ? <Unterwegs farbe={schrift} /> : null}
    </View>
  )
}

function Unterwegs({ farbe }: { farbe: string }) {
  // Mostly it is there sooner, and nothing flashes up.
  const langsam = useNach(1)
  return langsam ? (
    <View
      role="img"
      aria-live="polite"
      aria-label={t('gc.unterwegs', 'Wird gesendet …')}
      style={{ position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' }}
    >
      <Icon name="time-outline" size={13} color={farbe} />
    </View>
  ) : null
}

/** Read ones stand out: in light blue among white, and at full strength among dark. */
export function hakenFarbe(schrift: string, gelesen: boolean): `#${string}` {
  if (!gelesen) return `${schrift}b3` as `#${string}`
  return schrift === WEISS ? '#b5ecff' : (schrift as `#${string}`)
}

const UNSICHTBAR = { color: 'transparent' }

export function hakenText(status: Zustellung): string {
  if (status === 'gelesen') return t('pe.haken_gelesen', 'gelesen')
  if (status === 'zugestellt') return t('pe.haken_zugestellt', 'zugestellt')
  return t('pe.haken_gesendet', 'gesendet')
}
