import { StyleSheet, View } from 'react-native'
import type { Erlebnis } from '@/experiences/typen'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { kostenText } from '../karten/kartentext'

interface Props {
  event: Erlebnis
  onJa: () => void
  onZu: () => void
}

/** What joining a partner's event means, before the member does. */
export function PartnerBlatt({ event, onJa, onZu }: Props) {
  const { partner_event: partner, titel, teilnahme } = event
  const preis = kostenText(event)
  const zeilen = [
    preis && t('ew.blatt_preis', 'Preis: {preis}', { preis }),
    partner?.vorteil && `★ ${partner.vorteil}`,
    partner?.reservierbar &&
      t(
        'ew.blatt_reservieren',
        'Einen Platz beim Betrieb reservierst du danach selbst — VELUN bucht nichts automatisch.',
      ),
    t('ew.blatt_zahlen', 'Bezahlt wird nur beim Betrieb, nie automatisch über VELUN.'),
  ].filter((zeile): zeile is string => Boolean(zeile))
  return (
    <Blatt offen titel={partner?.name || t('ew.partner_kurz', 'Partner')} unter={titel} onClose={onZu}>
      <View style={stil.inhalt}>
        {zeilen.map((zeile) => (
          <Schrift key={zeile}>{zeile}</Schrift>
        ))}
        <Knopf
          titel={teilnahme === 'sofort' ? t('ew.mitmachen', 'Mitmachen') : t('ew.anfragen', 'Anfragen')}
          onPress={onJa}
        />
        <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={onZu} />
      </View>
    </Blatt>
  )
}

const stil = StyleSheet.create({ inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s } })
