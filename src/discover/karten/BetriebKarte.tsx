import { LinearGradient } from 'expo-linear-gradient'
import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { EINFACH_SCHRIFT, useEinfach } from '@/shell/einfach/einfach'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { geschrieben } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { WischBetrieb } from '../typen'
import { Kartenpille } from './Kartenpille'
import { entferntText } from './kartentext'
import { Stempel, useWeg, type Werfbar, Wurfkarte } from './Wurfkarte'
import { HOCH_SCHWELLE } from './wurf'

interface Props {
  b: WischBetrieb
  obenauf: boolean
  fest?: boolean
  onWeiter: () => void
  onAnsehen: () => void
  ref?: Ref<Werfbar>
}

const BILD = 120
/** As high as everything below the picture is. */
const ALLES = 280

/** A partner business between the people, always marked as advertising. */
export function BetriebKarte({ b, obenauf, fest, onWeiter, onAnsehen, ref }: Props) {
  const { token } = useKonto()
  const weg = useWeg()
  const [hoehe, setHoehe] = useState(0)
  const platz = (hoehe - BILD) / (useEinfach() ? EINFACH_SCHRIFT : 1)
  // On a low card the offer comes before what kind of business it is, and where.
  const eng = Boolean(b.angebot) && platz < ALLES
  const partner = t('bte.partner', 'VELUN-Partner')
  const werbung = t('rs.werbung', 'Werbung')
  const ort = [b.ort, entferntText(b)].filter(Boolean).join(' · ')
  const bis = geschrieben(b.angebot_bis && `${b.angebot_bis}T12:00:00`, { day: '2-digit', month: '2-digit' })
  return (
    <Wurfkarte art="betrieb" weg={weg} obenauf={obenauf} fest={fest} onWurf={onWeiter} ref={ref}>
      <View
        role="group"
        aria-label={[partner, werbung, b.name].join(' · ')}
        onLayout={({ nativeEvent }) => setHoehe(nativeEvent.layout.height)}
        style={[stil.karte, { backgroundColor: F.pflaume }]}
      >
        <View style={stil.bild}>
          {b.foto ? (
            <Schutzbild quelle={bildQuelle(b.foto, token)} style={StyleSheet.absoluteFill} />
          ) : (
            <LinearGradient
              colors={[F.violett, F.korall]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 1 }}
              style={StyleSheet.absoluteFill}
            />
          )}
          <Kartenpille style={stil.marke}>
            <Schrift art="klein" staerke={800} farbe="#fff">
              {partner}
            </Schrift>
            {` · ${werbung}`}
          </Kartenpille>
        </View>
        <View style={stil.worte}>
          <View style={stil.angaben}>
            {b.hauptsparte && !eng ? (
              <Schrift art="klein" staerke={700} farbe="violett" style={stil.angabe}>
                {t(`partner.hs.${b.hauptsparte}`, b.hauptsparte)}
              </Schrift>
            ) : null}
            <Schrift art="blatt" numberOfLines={2} style={stil.angabe}>
              {b.name}
            </Schrift>
            {ort && !eng ? (
              <Schrift art="neben" farbe="nebel" style={stil.angabe}>{`📍 ${ort}`}</Schrift>
            ) : null}
            {b.angebot ? (
              <View style={[stil.angebot, eng && stil.knapp, { backgroundColor: F.pflaumeHell }]}>
                <Schrift art="neben">
                  {`${t('bte.angebot', 'Angebot der Woche:')} `}
                  <Schrift art="neben" staerke={700}>
                    {b.angebot}
                  </Schrift>
                </Schrift>
                {bis ? (
                  <Schrift art="klein" farbe="nebel">
                    {t('bte.bis', 'bis {datum}', { datum: bis })}
                  </Schrift>
                ) : null}
              </View>
            ) : null}
            {b.vorteil ? <Schrift art="neben" style={stil.angabe}>{`★ ${b.vorteil}`}</Schrift> : null}
          </View>
          <View style={stil.fuss}>
            <Knopf klein leise titel={t('bte.ansehen', 'Ansehen')} onPress={onAnsehen} />
            <Schrift art="klein" farbe="nebel" style={stil.tipp}>
              {t('bte.tipp', 'Wischen = weiter. Kein Match, keine Nachricht.')}
            </Schrift>
          </View>
        </View>
      </View>
      <Stempel
        weg={weg}
        bei="seitlich"
        hoch={HOCH_SCHWELLE}
        text={t('bte.weiter_stempel', 'WEITER')}
        farbe="#fff"
      />
    </Wurfkarte>
  )
}

const stil = StyleSheet.create({
  karte: { flex: 1 },
  bild: { flex: 1, minHeight: BILD, pointerEvents: 'none' },
  marke: { position: 'absolute', top: 14, left: 14 },
  worte: { flexShrink: 1, padding: ABSTAND.l, gap: ABSTAND.s },
  // What a low card has no room for goes to a second column, out of sight: nothing is cut, and never the button.
  angaben: { flexShrink: 1, flexWrap: 'wrap', gap: ABSTAND.s, overflow: 'hidden' },
  angabe: { width: '100%' },
  angebot: { width: '100%', padding: ABSTAND.m, borderRadius: 14, gap: 2 },
  knapp: { paddingVertical: ABSTAND.s },
  fuss: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  tipp: { flex: 1 },
})
