import { View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import type { Meldung } from './useVersand'

/** How it went when something was sent to several. */
export function Versandbericht({ text, fehler, zeilen = [] }: Meldung) {
  if (!text) return null
  if (fehler) return <Hinweis art="fehler" text={text} />
  return (
    <View aria-live="polite" style={{ gap: ABSTAND.xs }}>
      <Schrift staerke={600}>{text}</Schrift>
      {zeilen.length ? (
        <Schrift art="neben" farbe="nebel">
          {zeilen.map((zeile) => `• ${zeile}`).join('\n')}
        </Schrift>
      ) : null}
    </View>
  )
}
