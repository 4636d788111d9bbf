import { useState } from 'react'
import { ABSTAND } from '../../masse'
import { Erscheint } from '../bewegung/Erscheint'
import { Platz } from '../bewegung/Platz'
import { Hinweis } from '../Hinweis'
import { Karte } from '../Karte'
import { Knopf } from '../Knopf'
import { Schrift } from '../Schrift'

/** What comes and goes; with less movement asked of the system it only fades. */
export function Bewegung() {
  const [offen, setOffen] = useState(false)
  const [nummer, setNummer] = useState(0)
  return (
    <Karte titel="Bewegung" icon="sparkles-outline" style={{ gap: ABSTAND.m }}>
      <Knopf leise klein titel="Platz" onPress={() => setOffen(!offen)} />
      <Platz luecke={ABSTAND.m}>{offen ? <Hinweis art="ok" text="Gespeichert." /> : null}</Platz>
      <Knopf leise klein titel="Erscheint" onPress={() => setNummer(nummer + 1)} />
      <Erscheint key={nummer} neu={nummer > 0}>
        <Schrift>Nachricht {nummer}</Schrift>
      </Erscheint>
    </Karte>
  )
}
