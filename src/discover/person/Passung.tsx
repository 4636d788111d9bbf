import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { name } from '@/shell/optionsname'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useErklaerung } from '../antworten/useErklaerung'
import type { Erklaerung, Vorschlag } from '../typen'

/** So many reasons say enough at a first look. */
const ZUERST = 2

/** How well a person fits: the score, the best reasons and who has worded them; all else unfolds. */
export function Passung({ k }: { k: Vorschlag }) {
  const erklaerung = useErklaerung(k.user_id).daten
  const [offen, setOffen] = useState(false)
  const gruende = erklaerung?.gruende ?? []
  return (
    <Karte>
      <Schrift art="blatt">{`${prozentText(k.score)} ${t('ent.passung', 'Passung')}`}</Schrift>
      <Zeilen zeichen="✓" texte={gruende.slice(0, ZUERST)} />
      <Schrift art="klein" farbe="nebel">
        {erklaerung ? quelleText(erklaerung) : t('app.pimo_schaut', 'PIMO schaut …')}
      </Schrift>
      {offen && (
        <>
          <Teile komponenten={k.komponenten} />
          <Zeilen zeichen="✓" texte={gruende.slice(ZUERST)} />
          <Zeilen zeichen="↔" texte={erklaerung?.unterschiede ?? []} />
          {erklaerung?.einstieg ? <Zeilen zeichen="💬" texte={[erklaerung.einstieg]} /> : null}
        </>
      )}
      <Knopf
        klein
        leise
        icon={offen ? 'chevron-up' : 'chevron-down'}
        titel={offen ? t('ent.passung_zu', 'Weniger') : t('ent.passung_auf', 'Genauer ansehen')}
        onPress={() => setOffen(!offen)}
      />
    </Karte>
  )
}

const Zeilen = ({ zeichen, texte }: { zeichen: string; texte: readonly string[] }) =>
  texte.map((text) => (
    <Schrift key={text} art="neben">
      {`${zeichen} ${text}`}
    </Schrift>
  ))

const Teile = ({ komponenten }: Pick<Vorschlag, 'komponenten'>) =>
  Object.entries(komponenten).map(([teil, wert]) =>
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
  )

const quelleText = ({ quelle }: Erklaerung): string =>
  quelle === 'pimo'
    ? t('ent.quelle_pimo', 'Formuliert von PIMO (KI) aus den gerechneten Gründen.')
    : t('ent.quelle_code', 'Aus den gerechneten Gründen — ohne KI.')

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  teil: { width: '42%' },
  bahn: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden' },
  balken: { height: 6 },
  zahl: { width: 36, textAlign: 'right' },
})
