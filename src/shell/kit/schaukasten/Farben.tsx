import { View } from 'react-native'
import { ABSTAND } from '../../masse'
import { F } from '../../thema'
import { Karte } from '../Karte'
import { Schrift } from '../Schrift'

const EBENEN = ['nacht', 'pflaume', 'pflaumeHell'] as const
const TEXTE = ['milch', 'nebel', 'korall', 'violett', 'minze', 'rot'] as const

/** The three levels of surface, and on each the colours that a text may have. */
export const Farben = () => (
  <Karte titel="Farben">
    {EBENEN.map((ebene) => (
      <View
        key={ebene}
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'baseline',
          gap: ABSTAND.s,
          padding: ABSTAND.m,
          borderRadius: 12,
          backgroundColor: F[ebene],
        }}
      >
        <Schrift art="neben" staerke={600}>
          {ebene}
        </Schrift>
        {TEXTE.map((farbe) => (
          <Schrift key={farbe} art="neben" farbe={farbe}>
            {farbe}
          </Schrift>
        ))}
      </View>
    ))}
  </Karte>
)
