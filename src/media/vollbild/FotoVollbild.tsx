import { useState } from 'react'
import { View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { weichVon } from '../medium/weich'
import { bildlage } from '../overlay/masse'
import { OverlayEbene } from '../overlay/OverlayEbene'
import type { Medium } from '../typen'
import { ZoomBild } from '../zoom/ZoomBild'
import { MediumKnoepfe } from './MediumKnoepfe'
import { useFlaeche } from './useFlaeche'
import { Vollbild } from './Vollbild'

/** A photo as large as the screen, to look at closely; what lies over it moves along. */
export function FotoVollbild({ md, onZu }: { md: Medium; onZu: () => void }) {
  const { token } = useKonto()
  const [meldung, setMeldung] = useState('')
  const { flaeche, messen } = useFlaeche()
  return (
    <Vollbild
      name={t('cm.foto', 'Foto')}
      onZu={onZu}
      knoepfe={<MediumKnoepfe md={md} onMeldung={setMeldung} />}
      meldung={meldung}
    >
      <View style={messen.style} onLayout={messen.onLayout}>
        {flaeche ? (
          <ZoomBild
            quelle={bildQuelle(md.url, token)}
            {...flaeche}
            label={t('cm.foto', 'Foto')}
            weich={weichVon(md.overlay)}
            onZu={onZu}
          >
            <OverlayEbene ov={md.overlay} {...bildlage(md, { w: flaeche.breite, h: flaeche.hoehe }, true)} />
          </ZoomBild>
        ) : null}
      </View>
    </Vollbild>
  )
}
