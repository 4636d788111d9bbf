import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { gesehenMelden } from '../medium/gesehen'
import { laedtNicht } from '../medium/laedtNicht'
import { weichVon } from '../medium/weich'
import { OverlayEbene } from '../overlay/OverlayEbene'
import type { Medium } from '../typen'
import { useScreenshot } from '../useBildschutz'
import { Bildworte } from './Bildworte'
import { einmalMasse } from './einmalMasse'
import { useFlaeche } from './useFlaeche'
import { Vollbild } from './Vollbild'

interface Props {
  md: Medium
  onZu: () => void
  onFehler: (text: string) => void
}

/** Shows a photo that opens once. As soon as it is really there it counts as seen. */
export function EinmalVollbild({ md, onZu, onFehler }: Props) {
  const { token } = useKonto()
  const { flaeche, messen } = useFlaeche()
  const gezeigt = useRef(false)
  useScreenshot(true, () => {
    api(pfad`/me/chatmedien/${md.id}/screenshot`, 'POST').catch(() => undefined)
  })

  function da() {
    if (gezeigt.current) return
    gezeigt.current = true
    gesehenMelden(md.id)
  }

  function fehlt() {
    if (gezeigt.current) return
    onFehler(laedtNicht())
    onZu()
  }

  const masse = flaeche && einmalMasse(md, flaeche)
  return (
    <Vollbild
      onZu={onZu}
      links={
        <Schrift art="neben" farbe="#ffffff">
          {t('cm.einmal_jetzt', 'Einmal ansehen — nach dem Schliessen ist es weg.')}
        </Schrift>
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
              onDa={da}
              onFehler={fehlt}
              style={StyleSheet.absoluteFill}
            />
            <OverlayEbene ov={md.overlay} w={masse.width} h={masse.height} />
          </View>
        ) : null}
      </View>
      {md.worte ? <Bildworte worte={md.worte} /> : null}
    </Vollbild>
  )
}

const stil = StyleSheet.create({ mitte: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
