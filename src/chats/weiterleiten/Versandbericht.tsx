import { View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'

interface Props {
  fehler: string
  status: string
  /** Whom it didn't reach, and why. */
  zeilen: readonly string[]
}

/** How it went when something was sent to several. */
export const Versandbericht = ({ fehler, status, zeilen }: Props) =>
  fehler ? (
    <Hinweis art="fehler" text={fehler} />
  ) : status ? (
    <View aria-live="polite" style={{ gap: ABSTAND.xs }}>
      <Schrift staerke={600}>{status}</Schrift>
      {zeilen.map((zeile) => (
        <Schrift key={zeile} art="neben" farbe="nebel">
          • {zeile}
        </Schrift>
      ))}
    </View>
  ) : null
