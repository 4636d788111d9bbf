import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { name, t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useErklaerung } from '../antworten/useErklaerung'
import type { Erklaerung, Vorschlag } from '../typen'

/** How well a person fits, part by part, and in words. */
export function Passung({ k }: { k: Vorschlag }) {
  const erklaerung = useErklaerung(k.user_id).daten
  return (
    <Karte>
      <Schrift art="blatt">{`${k.score} % ${t('ent.passung', 'Passung')}`}</Schrift>
      {Object.entries(k.komponenten).map(([teil, wert]) =>
        wert === null ? null : (
          <View key={teil} style={stil.zeile}>
            <Schrift art="neben" style={stil.teil}>
              {name(teil)}
            </Schrift>
            <View style={[stil.bahn, { backgroundColor: F.linie }]}>
              <View style={[stil.balken, { width: `${wert}%` }]}>
                <Farbverlauf />
              </View>
            </View>
            <Schrift art="neben" farbe="nebel" style={stil.zahl}>
              {wert}
            </Schrift>
          </View>
        ),
      )}
      {erklaerung ? (
        <Worte {...erklaerung} />
      ) : (
        <Schrift art="neben" farbe="nebel">
          {t('app.pimo_schaut', 'PIMO schaut …')}
        </Schrift>
      )}
    </Karte>
  )
}

function Worte({ gruende = [], unterschiede = [], einstieg, quelle }: Erklaerung) {
  const zeilen = [
    ...gruende.map((grund) => `✓ ${grund}`),
    ...unterschiede.map((eines) => `↔ ${eines}`),
    ...(einstieg ? [`💬 ${einstieg}`] : []),
  ]
  return (
    <>
      {zeilen.map((zeile) => (
        <Schrift key={zeile} art="neben">
          {zeile}
        </Schrift>
      ))}
      <Schrift art="klein" farbe="nebel">
        {quelle === 'pimo'
          ? t('ent.quelle_pimo', 'Formuliert von PIMO (KI) aus den gerechneten Gründen.')
          : t('ent.quelle_code', 'Aus den gerechneten Gründen — ohne KI.')}
      </Schrift>
    </>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  teil: { width: '42%' },
  bahn: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden' },
  balken: { height: 6 },
  zahl: { width: 36, textAlign: 'right' },
})
