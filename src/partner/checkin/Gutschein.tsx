import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useStill } from '@/shell/useStill'
import type { PartnerCheckin } from '../typen'

const SCHIMMER: Lauf = { ms: 4000, spuren: { rotate: { bei: [0, 1], wert: [0, 360] } } }
const PULS: Lauf = {
  ms: 1000,
  spuren: {
    opacity: { bei: [0, 0.5, 1], wert: [1, 0.4, 1] },
    scale: { bei: [0, 0.5, 1], wert: [1, 0.4, 1] },
  },
}

/** The voucher to show at the counter. It moves and its clock runs, so that no picture of it will do. */
export function Gutschein({ c }: { c: PartnerCheckin }) {
  const zeit = useServerzeit(c.server_zeit)
  const gilt = zeit < Date.parse(c.gueltig_bis)
  const still = useStill()
  const farbe = gilt ? '#fff' : 'milch'
  return (
    <View style={[stil.karte, !gilt && { backgroundColor: F.pflaumeHell, opacity: 0.7 }]}>
      {gilt ? (
        <>
          <Farbverlauf eckig />
          {still ? null : (
            <View aria-hidden style={stil.schimmer}>
              <Bewegt lauf={SCHIMMER} style={stil.scheibe}>
                <LinearGradient
                  colors={['#ffffff00', '#ffffff59', '#ffffff00']}
                  start={{ x: 0, y: 0.5 }}
                  end={{ x: 1, y: 0.5 }}
                  style={stil.band}
                />
              </Bewegt>
            </View>
          )}
        </>
      ) : null}
      <View style={stil.kopf}>
        <Bewegt lauf={gilt && !still ? PULS : undefined}>
          <View style={[stil.punkt, { backgroundColor: gilt ? '#fff' : F.nebel }]} />
        </Bewegt>
        <Schrift role="heading" aria-level={2} art="neben" staerke={700} farbe={farbe}>
          {t('partnerportal.ci_gutschein', 'Dein VELUN-Vorteil')}
        </Schrift>
      </View>
      <Schrift art="titel" farbe={farbe} style={stil.mitte}>
        {c.vorteil ||
          t('partnerportal.ci_kein_vorteil', 'Eingecheckt! Dieser Partner hat gerade keinen Vorteil.')}
      </Schrift>
      <Schrift farbe={farbe}>{`${c.partner} · ${c.ort}`}</Schrift>
      <Schrift groesse={34} staerke={800} farbe={farbe} style={stil.uhr}>
        {uhrMitSekunden(zeit)}
      </Schrift>
      <Schrift staerke={700} farbe={farbe} aria-live="polite">
        {gilt
          ? t('partnerportal.ci_gueltig', 'gültig bis {zeit}', { zeit: uhr(c.gueltig_bis) })
          : t('partnerportal.ci_abgelaufen', 'Abgelaufen')}
      </Schrift>
      <Schrift art="neben" farbe={farbe} style={stil.mitte}>
        {t('partnerportal.ci_zeigen', 'Zeig diesen Bildschirm an der Theke.')}
      </Schrift>
    </View>
  )
}

/** The back end's time, second by second, whatever this device's clock says. */
function useServerzeit(anfang: string): number {
  const [vor] = useState(() => Date.parse(anfang) - Date.now())
  const [zeit, setZeit] = useState(() => Date.parse(anfang))
  useEffect(() => {
    const takt = setInterval(() => setZeit(Date.now() + vor), 1000)
    return () => clearInterval(takt)
  }, [vor])
  return zeit
}

function uhrMitSekunden(zeit: number): string {
  const datum = new Date(zeit)
  return [datum.getHours(), datum.getMinutes(), datum.getSeconds()]
    .map((zahl) => String(zahl).padStart(2, '0'))
    .join(':')
}

const stil = StyleSheet.create({
  karte: {
    alignItems: 'center',
    gap: ABSTAND.m,
    padding: ABSTAND.xl,
    borderRadius: R.gross,
    overflow: 'hidden',
  },
  // Larger than the card, so that no corner of it shows while it turns.
  schimmer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  scheibe: { width: 900, height: 900, alignItems: 'center' },
  band: { width: 180, height: 900 },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  punkt: { width: 10, height: 10, borderRadius: 5 },
  mitte: { textAlign: 'center' },
  uhr: { fontVariant: ['tabular-nums'] },
})
