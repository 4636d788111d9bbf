import { StyleSheet, Text, View } from 'react-native'
import { Daneben } from '@/shell/kit/blatt/Daneben'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Knopf } from '@/shell/kit/Knopf'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { hakenText } from '../Haken'
import type { NachrichtInfo as Info, Nachricht, Zustellung } from '../typen'

interface Props {
  /** Closed without one. */
  von?: { nachricht: Nachricht; info: Info }
  onZu: () => void
}

/** When the member's message was sent, delivered and read. */
export function NachrichtInfo({ von, onZu }: Props) {
  return (
    <Schicht offen={von !== undefined} onZu={onZu}>
      <View style={stil.grund}>
        <Daneben onZu={onZu} />
        {von ? (
          <View style={[stil.karte, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
            <Text role="heading" style={[stil.titel, { color: F.milch }]}>
              {t('cw.info_titel', 'Nachrichteninfo')}
            </Text>
            <Text numberOfLines={3} style={[stil.blase, { backgroundColor: F.korall }]}>
              {von.nachricht.text || '📎'}
            </Text>
            <Schritt status="gesendet" at={von.info.gesendet} />
            <Schritt status="zugestellt" at={von.info.zugestellt} />
            <Schritt status="gelesen" at={von.info.gelesen} />
            {von.info.lesebestaetigung ? null : (
              <Text style={[stil.hinweis, { color: F.nebel }]}>
                {t(
                  'cw.info_ohne_lesen',
                  'Gelesen wird nur angezeigt, wenn ihr beide die Lesebestätigung eingeschaltet habt.',
                )}
              </Text>
            )}
            <Knopf leise titel={t('g.schliessen', 'Schliessen')} onPress={onZu} />
          </View>
        ) : null}
      </View>
    </Schicht>
  )
}

function Schritt({ status, at }: { status: Zustellung; at: string }) {
  const blau = status === 'gelesen' && at
  return (
    <View style={stil.schritt}>
      <Text aria-hidden style={[stil.haken, { color: blau ? BLAU : F.nebel }]}>
        {status === 'gesendet' ? '✓' : '✓✓'}
      </Text>
      <Text style={[stil.status, { color: F.milch }]}>{hakenText(status)}</Text>
      <Text style={[stil.zeit, { color: F.nebel }]}>{wann(at) || '—'}</Text>
    </View>
  )
}

const BLAU = '#4fb8ff'

const stil = StyleSheet.create({
  grund: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(10,4,14,.72)',
  },
  karte: { width: '100%', maxWidth: 420, gap: 12, padding: 20, borderRadius: R.gross, borderWidth: 1 },
  titel: { fontSize: 20, fontWeight: '800' },
  blase: {
    alignSelf: 'flex-end',
    maxWidth: '90%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: R.gross - 4,
    borderBottomRightRadius: 5,
    overflow: 'hidden',
    color: '#fff',
    fontSize: 15,
    lineHeight: 21,
  },
  schritt: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  haken: { width: 30, fontSize: 15 },
  status: { flex: 1, fontSize: 15 },
  zeit: { fontSize: 14 },
  hinweis: { fontSize: 13, lineHeight: 18 },
})
