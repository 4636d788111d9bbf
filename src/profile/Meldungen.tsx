import { StyleSheet, View } from 'react-native'
import { Erscheint } from '@/shell/kit/bewegung/Erscheint'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

export interface Meldung {
  art: 'ok' | 'fehler' | 'info'
  text: string
}

interface Props {
  /** Of everything on the screen that can fail; empty where all is well. */
  fehler: readonly string[]
  meldung?: Meldung
  gespeichert: boolean
}

/** What the screen has to say. It takes room while there is something; that a tap was saved floats by. */
export function Meldungen({ fehler, meldung, gespeichert }: Props) {
  // Without a connection every call says the same.
  const verschieden = [...new Set(fehler)].filter(Boolean)
  return (
    <View>
      <Platz>
        {verschieden.length || meldung ? (
          <View style={[stil.stapel, { backgroundColor: F.nacht }]}>
            {verschieden.map((text) => (
              <Hinweis key={text} art="fehler" text={text} />
            ))}
            {meldung && <Hinweis {...meldung} />}
          </View>
        ) : null}
      </Platz>
      {gespeichert && (
        <Erscheint style={stil.schwebend}>
          <Hinweis art="ok" text={t('g.gespeichert', 'Gespeichert.')} />
        </Erscheint>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  stapel: { gap: 8, paddingTop: 12, paddingBottom: 4 },
  schwebend: {
    position: 'absolute',
    top: 8,
    left: 0,
    right: 0,
    borderRadius: 14,
    boxShadow: '0 6px 18px rgba(10,4,14,.35)',
    pointerEvents: 'none',
  },
})
