import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Medium } from '../typen'
import { bildMasse } from './bildMasse'
import type { MediumProps } from './MediumAnsicht'

/** A picture that the member first decides to see. */
export function UnscharfBlase({ md, raster, zeit, onNeu, onFehler, onLongPress }: MediumProps) {
  const { token } = useKonto()
  const { tu, laeuft } = useTun()
  const { w, h } = bildMasse(md, useWindowDimensions(), raster)
  const aufdecken = () =>
    tu(() =>
      api<Medium>(pfad`/me/chatmedien/${md.id}/aufdecken`, 'POST').then(onNeu, (fehler: Error) =>
        onFehler(fehler.message),
      ),
    )
  return (
    <Pressable
      role="button"
      disabled={laeuft}
      onPress={aufdecken}
      delayLongPress={300}
      onLongPress={onLongPress}
      style={[
        stil.box,
        { width: w, height: h, borderRadius: raster ? 10 : 14, backgroundColor: F.nacht },
        laeuft && stil.laeuft,
      ]}
    >
      <Schutzbild
        quelle={bildQuelle(`${md.url}?v=unscharf`, token)}
        weich={8}
        style={StyleSheet.absoluteFill}
      />
      <View style={stil.schleier}>
        <Icon name="eye-outline" size={raster ? 22 : 30} color="#fff" />
        <Schrift art="neben" staerke={700} farbe="#ffffff" style={stil.text}>
          {t('cm.antippen', 'Antippen zum Ansehen')}
        </Schrift>
        {raster ? null : (
          <Schrift art="klein" farbe="#ffffff" style={stil.text}>
            {md.unscharf_grund === 'nackt'
              ? t('cm.unscharf_nackt', 'Kann nackte Haut zeigen.')
              : t('cm.unscharf_warum', 'Von jemandem, mit dem du noch keinen Chat hast.')}
          </Schrift>
        )}
      </View>
      {zeit ? <View style={stil.zeit}>{zeit}</View> : null}
    </Pressable>
  )
}

const stil = StyleSheet.create({
  box: { overflow: 'hidden' },
  laeuft: { opacity: 0.6 },
  schleier: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 12,
    backgroundColor: 'rgba(10,4,14,.5)',
  },
  text: { textAlign: 'center' },
  zeit: { position: 'absolute', right: 9, bottom: 5 },
})
