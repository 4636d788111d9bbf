import { StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { NochNichtDa } from '@/shell/kit/bild/NochNichtDa'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { weichVon } from '../medium/weich'
import { OverlayEbene } from '../overlay/OverlayEbene'
import type { Medium } from '../typen'
import { Bildworte } from './Bildworte'
import { einmalMasse } from './einmalMasse'
import { useEinmalig } from './useEinmalig'
import { useFlaeche } from './useFlaeche'
import { Vollbild } from './Vollbild'

interface Props {
  md: Medium
  onZu: () => void
}

/** Shows a photo that opens once. As soon as it is really there it counts as seen. */
export function EinmalVollbild({ md, onZu }: Props) {
  const { token } = useKonto()
  const { flaeche, messen } = useFlaeche()
  const { da, grund, zeigtSich, versagt } = useEinmalig(md)
  const masse = flaeche && einmalMasse(md, flaeche)
  return (
    <Vollbild
      onZu={onZu}
      links={
        da ? (
          <Schrift art="neben" farbe="#ffffff">
            {t('cm.einmal_jetzt', 'Einmal ansehen — nach dem Schliessen ist es weg.')}
          </Schrift>
        ) : null
      }
    >
      <View onLayout={messen.onLayout} style={stil.mitte}>
        {masse ? (
          <View style={masse}>
            <Schutzbild
              einmal
              quelle={bildQuelle(md.url, token)}
              label={t('cm.foto', 'Foto')}
              weich={weichVon(md.overlay)}
              onDa={zeigtSich}
              onFehler={versagt}
              style={StyleSheet.absoluteFill}
            />
            {da ? <OverlayEbene ov={md.overlay} w={masse.width} h={masse.height} /> : null}
          </View>
        ) : null}
        {da ? null : <NochNichtDa grund={grund} />}
      </View>
      {md.worte ? <Bildworte worte={md.worte} /> : null}
    </Vollbild>
  )
}

const stil = StyleSheet.create({ mitte: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
