import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { Daneben } from '@/shell/kit/blatt/Daneben'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGross } from '@/shell/useGross'
import { hakenText } from '../Haken'
import type { NachrichtInfo as Info, Nachricht, Zustellung } from '../typen'

interface Props {
  /** Closed without one. */
  von?: { nachricht: Nachricht; info: Info }
  onZu: () => void
}

/** When the member's message was sent, delivered and read. */
export function NachrichtInfo({ von, onZu }: Props) {
  const { grund, schrift } = useBlase(true)
  const titel = t('cw.info_titel', 'Nachrichteninfo')
  return (
    <Schicht offen={von !== undefined} name={titel} onZu={onZu}>
      <View style={stil.grund}>
        <Daneben onZu={onZu} />
        {von ? (
          <View style={[stil.karte, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
            <Schrift role="heading" aria-level={2} art="blatt">
              {titel}
            </Schrift>
            <View style={[stil.blase, { backgroundColor: grund }]}>
              <Schrift numberOfLines={3} staerke={500} farbe={schrift}>
                {von.nachricht.text || '📎'}
              </Schrift>
            </View>
            <Schritt status="gesendet" at={von.info.gesendet} />
            <Schritt status="zugestellt" at={von.info.zugestellt} />
            <Schritt status="gelesen" at={von.info.gelesen} />
            {von.info.lesebestaetigung ? null : (
              <Schrift art="neben" farbe="nebel">
                {t(
                  'cw.info_ohne_lesen',
                  'Gelesen wird nur angezeigt, wenn ihr beide die Lesebestätigung eingeschaltet habt.',
                )}
              </Schrift>
            )}
            <Knopf leise titel={t('g.schliessen', 'Schliessen')} onPress={onZu} />
          </View>
        ) : null}
      </View>
    </Schicht>
  )
}

function Schritt({ status, at }: { status: Zustellung; at?: string }) {
  const blau = status === 'gelesen' && at
  const gross = useGross()
  return (
    <View style={stil.schritt}>
      <Schrift aria-hidden numberOfLines={1} farbe={blau ? 'blauText' : 'nebel'} style={stil.haken}>
        {status === 'gesendet' ? '✓' : '✓✓'}
      </Schrift>
      <View style={[stil.worte, !gross && stil.nebeneinander]}>
        <Schrift>{hakenText(status)}</Schrift>
        <Schrift art="neben" farbe="nebel">
          {wann(at) || '—'}
        </Schrift>
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  grund: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: ABSTAND.xl,
    backgroundColor: 'rgba(10,4,14,.72)',
  },
  karte: {
    width: '100%',
    maxWidth: 420,
    gap: ABSTAND.m,
    padding: ABSTAND.xl,
    borderRadius: R.gross,
    borderWidth: 1,
  },
  blase: {
    alignSelf: 'flex-end',
    maxWidth: '90%',
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
    borderRadius: R.gross - 4,
    borderBottomRightRadius: 5,
  },
  schritt: { flexDirection: 'row', alignItems: 'baseline', gap: ABSTAND.s },
  haken: { minWidth: 32, flexShrink: 0 },
  worte: { flex: 1 },
  nebeneinander: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
})
