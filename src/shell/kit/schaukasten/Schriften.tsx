import { ABSTAND } from '../../masse'
import { Karte } from '../Karte'
import { Schrift, type SchriftProps } from '../Schrift'

const ARTEN: [NonNullable<SchriftProps['art']>, string][] = [
  ['titel', 'titel: eine Seite'],
  ['reiter', 'reiter: ein Reiter'],
  ['blatt', 'blatt: ein Blatt'],
  ['text', 'text: Namen und was man liest. Eine zweite Zeile steht mit etwas Luft darunter.'],
  ['neben', 'neben: die Zeile unter einem Namen'],
  ['klein', 'klein: Kleingedrucktes'],
  ['leiste', 'leiste: unter einem Zeichen'],
]

export const Schriften = () => (
  <Karte titel="Schrift">
    {ARTEN.map(([art, text]) => (
      <Schrift key={art} art={art}>
        {text}
      </Schrift>
    ))}
    <Schrift farbe="nebel">Ruhig, in «nebel»</Schrift>
    <Schrift farbe="rot" staerke={600}>
      Halbfett, in «rot»
    </Schrift>
    <Schrift art="klein" farbe="nebel">
      Abstände:{' '}
      {Object.entries(ABSTAND)
        .map(([name, punkte]) => `${name} ${punkte}`)
        .join(' · ')}
    </Schrift>
  </Karte>
)
