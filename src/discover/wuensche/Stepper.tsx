import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

/** A held button goes on by one as often as this. */
const TAKT_MS = 70

interface Props {
  label: string
  wert: number
  einheit: string
  min: number
  max: number
  /** Makes the new number of the one that holds by then. */
  onChange: (schritt: (wert: number) => number) => void
}

/** A number that goes up and down one by one, and runs while a button is held; then it is saved once. */
export function Stepper({ label, wert, einheit, min, max, onChange }: Props) {
  const [richtung, setRichtung] = useState(0)
  const [gelaufen, setGelaufen] = useState(0)
  const um = (schritte: number) => (bisher: number) => Math.min(max, Math.max(min, bisher + schritte))

  useEffect(() => {
    if (!richtung) return
    const uhr = setInterval(() => setGelaufen((bisher) => bisher + richtung), TAKT_MS)
    return () => clearInterval(uhr)
  }, [richtung])

  function loslassen() {
    if (!richtung) return
    onChange(um(gelaufen))
    setRichtung(0)
    setGelaufen(0)
  }

  const knopf = (schritt: 1 | -1) => ({
    groesse: 44,
    onPress: () => onChange(um(schritt)),
    onLongPress: () => setRichtung(schritt),
    onPressOut: loslassen,
  })
  return (
    <View style={stil.zeile}>
      <Schrift style={stil.label}>{label}</Schrift>
      <Rundknopf icon="remove" label={`${label}: ${t('g.weniger', 'weniger')}`} {...knopf(-1)} />
      <Schrift
        aria-live="polite"
        staerke={700}
        style={[stil.wert, { minWidth: sg(76, useEinfach()) }]}
      >{`${um(gelaufen)(wert)} ${einheit}`}</Schrift>
      <Rundknopf icon="add" label={`${label}: ${t('g.mehr', 'mehr')}`} {...knopf(1)} />
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  label: { flex: 1 },
  wert: { textAlign: 'center' },
})
