import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { beiSicht } from '@/platform/sichtbar'
import { pfad } from '@/shell/daten/pfad'
import { Schrift } from '@/shell/kit/Schrift'
import { RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { FREI_MS } from '../grenzen'

/** Phones that find no faces by themselves have the website's camera with lenses, for one person where one is given. */
export function Linsenseite({ an, onZu }: { an?: string; onZu: () => void }) {
  const zurueck = useEffectEvent((da: boolean) => {
    if (da) onZu()
  })
  useEffect(() => {
    const ziel = an ? pfad`/story/neu?app=1&an=${an}` : '/story/neu?app=1'
    const uhr = setTimeout(() => void portalOeffnen(ziel, true).catch(() => undefined), FREI_MS)
    const ende = beiSicht((da) => zurueck(da))
    return () => {
      clearTimeout(uhr)
      ende()
    }
  }, [an])
  return (
    <Pressable role="button" onPress={onZu} style={stil.schirm}>
      <Schrift farbe="#ffffff" style={stil.text}>
        {t('snap.linsen_zurueck', 'Tippe hier, um die Kamera wieder zu öffnen.')}
      </Schrift>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  schirm: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: RAND },
  text: { textAlign: 'center' },
})
