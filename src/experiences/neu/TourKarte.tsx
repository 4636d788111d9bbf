import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { aufKarte, ausschnitt, type KartenAnsicht } from '@/map/ansicht/ansicht'
import { kacheln } from '@/map/ansicht/kacheln'
import { KACHEL } from '@/map/ansicht/projektion'
import { striche } from '@/map/ansicht/striche'
import { kachelWeg, useEbene } from '@/map/landkarte/ebene'
import type { Punkt } from '@/map/typen'
import type { Vorschlagspartner } from '@/partner/typen'
import { Bild } from '@/platform/medien/Bild'
import { adresse } from '@/shell/daten/adresse'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Platz } from '../typen'
import { useWeg } from './useWeg'

const HOEHE = 240
const PARTNER_MAX = 30
const STRICH = 4

interface Props {
  /** The meeting point, then the stops. */
  orte: readonly Platz[]
  partner: readonly Vorschlagspartner[]
  raum: string
  tour: boolean
  onPartner?: (id: string) => void
}

/** Where they meet and what lies along the way, to be looked at; it moves only with what is chosen. */
export function TourKarte({ orte, partner, raum, tour, onPartner }: Props) {
  const [breite, setBreite] = useState(0)
  const { ebene, nennung } = useEbene()
  const punkte = orte.flatMap(({ lat, lon }): Punkt[] =>
    typeof lat === 'number' && typeof lon === 'number' ? [{ lat, lon }] : [],
  )
  const { linie, hinweis } = useWeg(punkte, raum, tour)
  if (!punkte.length) return null
  const sterne = partner.slice(0, PARTNER_MAX)
  const ansicht = ausschnitt([...linie, ...punkte, ...sterne], breite, HOEHE)
  return (
    <View style={stil.alles}>
      <Schrift role="heading" aria-level={2} art="blatt">
        {t('tk.app_karte', 'Karte')}
      </Schrift>
      <View
        onLayout={({ nativeEvent }) => setBreite(Math.round(nativeEvent.layout.width))}
        style={[stil.karte, { backgroundColor: F.pflaume }]}
      >
        {ansicht ? (
          <>
            {kacheln(ansicht).map(({ z, x, y, links, oben }) => (
              <Bild
                key={`${ebene} ${z} ${links} ${oben}`}
                source={{ uri: adresse(kachelWeg(ebene, z, x, y)) }}
                weich={0}
                label=""
                style={[stil.kachel, { left: links, top: oben }]}
              />
            ))}
            <Linie ansicht={ansicht} linie={linie} />
            {punkte.map((punkt, i) => (
              <Marke key={i} wo={aufKarte(ansicht, punkt)} text={i ? String(i) : 'S'} />
            ))}
            {sterne.map((einer) => (
              <Stern
                key={einer.id}
                wo={aufKarte(ansicht, einer)}
                name={einer.name}
                onPress={onPartner && (() => onPartner(einer.id))}
              />
            ))}
          </>
        ) : null}
        {nennung ? (
          <Schrift groesse={9} farbe="#1b1024" style={stil.nennung}>
            {nennung}
          </Schrift>
        ) : null}
      </View>
      {sterne.length && onPartner ? (
        <Schrift art="klein" farbe="nebel">
          {t('tk.app_karte_tipp', '★ antippen: Partner ansehen & anfragen')}
        </Schrift>
      ) : null}
      {hinweis ? (
        <Schrift art="klein" farbe="nebel">
          {hinweis}
        </Schrift>
      ) : null}
    </View>
  )
}

const Linie = ({ ansicht, linie }: { ansicht: KartenAnsicht; linie: readonly Punkt[] }) =>
  striche(ansicht, linie).map(({ x, y, laenge, grad }) => (
    <View
      key={`${x} ${y} ${grad}`}
      style={[
        stil.strich,
        {
          left: x - laenge / 2,
          top: y - STRICH / 2,
          width: laenge,
          backgroundColor: F.korall,
          transform: [{ rotate: `${grad}deg` }],
        },
      ]}
    />
  ))

interface Stelle {
  x: number
  y: number
}

const kreis = ({ x, y }: Stelle, d: number) => ({
  left: x - d / 2,
  top: y - d / 2,
  width: d,
  height: d,
  borderRadius: d / 2,
})

const Marke = ({ wo, text }: { wo: Stelle; text: string }) => (
  <View style={[stil.marke, stil.ohneTipp, kreis(wo, 24), { backgroundColor: F.korall }]}>
    <Schrift art="klein" staerke={700} farbe="#fff">
      {text}
    </Schrift>
  </View>
)

const Stern = ({ wo, name, onPress }: { wo: Stelle; name: string; onPress?: () => void }) => (
  <Tippflaeche
    role="button"
    disabled={!onPress}
    aria-label={`${name} — ${t('tk.partner_ansehen', 'Ansehen & anfragen')}`}
    onPress={onPress}
    style={[stil.marke, kreis(wo, 28), { backgroundColor: F.violett }]}
  >
    <Schrift art="klein" farbe="#fff">
      ★
    </Schrift>
  </Tippflaeche>
)

const stil = StyleSheet.create({
  alles: { gap: ABSTAND.s },
  karte: { height: HOEHE, borderRadius: R.mittel, overflow: 'hidden' },
  kachel: { position: 'absolute', width: KACHEL, height: KACHEL },
  strich: { position: 'absolute', height: STRICH, borderRadius: STRICH / 2, pointerEvents: 'none' },
  marke: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#fff',
  },
  ohneTipp: { pointerEvents: 'none' },
  nennung: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: 4,
    backgroundColor: 'rgba(255,255,255,.7)',
  },
})
