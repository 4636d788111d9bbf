import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { useTun } from '@/shell/daten/useTun'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Medium } from '../typen'
import { EinmalVollbild } from '../vollbild/EinmalVollbild'
import { schonGesehen, useGesehen } from './gesehen'
import { einmalOffen, einmalText, pruefzeile } from './lage'
import type { MediumProps } from './MediumAnsicht'
import { Oeffner } from './Oeffner'

/** A photo that opens once: it shows nothing but whether it can be opened. */
export function EinmalPille({ md, onLongPress }: MediumProps) {
  const { von_mir, screenshot } = md
  const [offen, setOffen] = useState<Medium>()
  const { tu } = useTun()
  const gesehen = useGesehen(md)
  const stand = gesehen && !von_mir ? { ...md, geoeffnet: true, sichtbar: false } : md
  const kann = einmalOffen(stand)
  const farben = useBlase(von_mir)
  const farbe = kann ? farben.schrift : farben.neben
  const zeile = pruefzeile(md)
  const oeffnen = () =>
    tu(async () => {
      // As it is now: its words go from the talk while it shows.
      if (!(await schonGesehen(md))) setOffen(md)
    })
  return (
    <View style={stil.spalte}>
      <Oeffner onOeffnen={kann ? oeffnen : undefined} onLongPress={onLongPress} style={stil.pille}>
        <View style={[stil.zeichen, { borderColor: von_mir ? farben.zeichen : F.nebel }, kann && stil.bunt]}>
          {kann ? <Farbverlauf /> : null}
          <Schrift art="klein" staerke={800} farbe={kann ? '#ffffff' : farbe}>
            1×
          </Schrift>
        </View>
        <Schrift art="neben" staerke={600} farbe={farbe} style={stil.text}>
          {einmalText(stand, new URL(WEBSITE).host)}
        </Schrift>
      </Oeffner>
      {von_mir && screenshot ? (
        <Schrift art="klein" farbe={farben.schrift}>
          📸 {t('cm.screenshot', 'Screenshot gemacht')}
        </Schrift>
      ) : null}
      {zeile ? (
        <Schrift art="klein" farbe={farben.schrift}>
          {zeile}
        </Schrift>
      ) : null}
      {offen ? <EinmalVollbild md={offen} onZu={() => setOffen(undefined)} /> : null}
    </View>
  )
}

const stil = StyleSheet.create({
  spalte: { gap: 4 },
  pille: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  zeichen: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 17,
  },
  bunt: { borderWidth: 0 },
  text: { flexShrink: 1 },
})
