import { type ReactNode, useEffect, useState } from 'react'
import { type DimensionValue, StyleSheet, View } from 'react-native'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { ABSTAND } from '../../masse'
import { t } from '../../texte'
import { F, R } from '../../thema'
import { GEDULD_S, useNach } from '../../useNach'
import { useStill } from '../../useStill'

const ARTEN = { zeilen, auswahl, karten, gespraech, profil, person, stapel, bild }

export type UmrissArt = keyof typeof ARTEN

const ATEM: Lauf = { ms: 1600, weich: true, spuren: { opacity: { bei: [0, 0.5, 1], wert: [1, 0.6, 1] } } }

/** How many stand on the screen: a page whose code has just come goes on with them at once. */
let zuSehen = 0

/** Grey shapes of what comes, while a page loads. */
export function Umrisse({ art = 'zeilen' }: { art?: UmrissArt }) {
  const [folgt] = useState(() => zuSehen > 0)
  const da = useNach(GEDULD_S) || folgt
  useEffect(() => {
    if (!da) return
    zuSehen += 1
    return () => {
      zuSehen -= 1
    }
  }, [da])
  const still = useStill()
  if (!da) return null
  // As high as what comes: the buttons below a card stand where they will be.
  const fuellt = art === 'stapel' || art === 'bild'
  return (
    <View accessible role="progressbar" aria-label={t('app.laedt', 'Lädt …')} style={fuellt && stil.ganz}>
      <Bewegt fuellt={fuellt} lauf={still ? undefined : ATEM}>
        {ARTEN[art]()}
      </Bewegt>
    </View>
  )
}

function zeilen() {
  return [60, 75, 45, 65, 50, 70, 55].map((breite) => (
    <View key={breite} style={stil.zeile}>
      <Kreis groesse={56} />
      <View style={stil.worte}>
        <Balken hoehe={14} breite="35%" />
        <Balken hoehe={12} breite={`${breite}%`} />
      </View>
    </View>
  ))
}

/** A few answers to choose from, within a card. */
function auswahl() {
  return (
    <View style={stil.auswahl}>
      {[75, 45].map((breite) => (
        <Balken key={breite} hoehe={36} breite={`${breite}%`} />
      ))}
    </View>
  )
}

function karten() {
  return [1, 2, 3].map((nummer) => (
    <View key={nummer} style={[stil.karte, { backgroundColor: F.pflaume }]}>
      <Balken hoehe={18} breite="45%" />
      <Balken hoehe={12} breite="90%" />
      <Balken hoehe={12} breite="70%" />
    </View>
  ))
}

function gespraech() {
  return [55, 40, 65, 35, 50, 60].map((breite, i) => (
    <View key={breite} style={[stil.blase, { width: `${breite}%` }, i % 3 === 1 && stil.eigene]}>
      <Balken hoehe={40} breite="100%" />
    </View>
  ))
}

function profil() {
  return (
    <>
      <View style={stil.fotos}>
        {[1, 2, 3].map((nummer) => (
          <View key={nummer} style={[stil.foto, { backgroundColor: F.pflaumeHell }]} />
        ))}
      </View>
      {karten()}
    </>
  )
}

function stapel() {
  return (
    <>
      <Balken hoehe={44} breite="100%" />
      {bild()}
      <View style={stil.knoepfe}>
        {[64, 65, 78].map((groesse) => (
          <Kreis key={groesse} groesse={groesse} />
        ))}
      </View>
    </>
  )
}

/** A card that fills its place. */
function bild() {
  return <View style={[stil.bild, { backgroundColor: F.pflaumeHell }]} />
}

function person() {
  return (
    <>
      <View style={stil.person}>
        <Kreis groesse={168} />
        <Balken hoehe={24} breite="35%" />
        <Balken hoehe={14} breite="50%" />
      </View>
      {karten()}
    </>
  )
}

const Kreis = ({ groesse }: { groesse: number }): ReactNode => (
  <View style={{ width: groesse, height: groesse, borderRadius: R.pille, backgroundColor: F.pflaumeHell }} />
)

const Balken = ({ hoehe, breite }: { hoehe: number; breite: DimensionValue }) => (
  <View
    style={{
      width: breite,
      height: hoehe,
      borderRadius: Math.min(hoehe / 2, R.mittel),
      backgroundColor: F.pflaumeHell,
    }}
  />
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, paddingVertical: ABSTAND.m },
  worte: { flex: 1, gap: ABSTAND.s },
  auswahl: { gap: ABSTAND.s },
  karte: { gap: ABSTAND.m, marginTop: ABSTAND.l, padding: ABSTAND.l, borderRadius: 18 },
  blase: { marginTop: ABSTAND.s },
  eigene: { alignSelf: 'flex-end' },
  person: { alignItems: 'center', gap: ABSTAND.m, paddingVertical: ABSTAND.l },
  fotos: { flexDirection: 'row', gap: ABSTAND.s, marginTop: ABSTAND.l },
  foto: { flex: 1, aspectRatio: 4 / 5, borderRadius: R.mittel },
  ganz: { flex: 1 },
  bild: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 440,
    maxHeight: 720,
    marginTop: ABSTAND.m,
    borderRadius: R.gross,
  },
  knoepfe: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ABSTAND.l,
    paddingVertical: ABSTAND.s,
  },
})
