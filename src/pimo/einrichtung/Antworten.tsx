import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ProfilFeld } from '@/profile/felder/felder'
import { optionen } from '@/profile/felder/feldtext'
import { type Feldwert, wertVon } from '@/profile/felder/feldwert'
import type { ProfilAuswahl, ProfilDaten } from '@/profile/typen'
import { alsListe, gefunden, type Wahlwert } from '@/shell/kit/blatt/auswahl'
import { Auslauf } from '@/shell/kit/blatt/Blattrolle'
import { Pille } from '@/shell/kit/feld/Pille'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollraum } from '@/shell/kit/seite/Rollraum'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { umgeschaltet } from '@/shell/umgeschaltet'

interface Props {
  feld: ProfilFeld
  profil?: ProfilDaten
  auswahl: ProfilAuswahl
  laeuft: boolean
  onAntwort: (wert: Feldwert) => void
  onUeberspringen: () => void
  /** The question, which scrolls with its answers. */
  children: ReactNode
}

/** Up to so many choices have room to be large, and up to so many a line of their own. */
const WENIGE = 8
const ZEILEN = 6

/** What one can answer to a question: a single choice leads on at once, several wait for the button. */
export function Antworten({ feld, profil, auswahl, laeuft, onAntwort, onUeberspringen, children }: Props) {
  const [gewaehlt, setGewaehlt] = useState(alsListe(wertVon(feld, profil) as Wahlwert))
  const [suche, setSuche] = useState('')
  const unten = useSafeAreaInsets().bottom
  const alle = optionen(feld, auswahl, profil)
  const einzel = feld.typ === 'einzel'
  const ueberspringen = t('app.ueberspringen', 'Überspringen')

  function tippen(wert: string) {
    if (!einzel) return setGewaehlt(umgeschaltet(gewaehlt, wert, feld.max))
    if (laeuft) return
    setGewaehlt([wert])
    onAntwort(wert)
  }

  return (
    <>
      <View style={stil.raum}>
        <Rollraum contentContainerStyle={stil.seite}>
          {children}
          {feld.suche ? (
            <Suchfeld wert={suche} onChange={setSuche} style={{ backgroundColor: F.pflaume }} />
          ) : null}
          {alle.length ? null : (
            <Hinweis
              text={t(
                'app.zuerst_interessen',
                'Zuerst ein paar Interessen wählen — dann die wichtigsten drei.',
              )}
            />
          )}
          <View
            role={einzel ? 'radiogroup' : 'group'}
            style={[stil.pillen, alle.length > ZEILEN && stil.fliessend]}
          >
            {gefunden(alle, suche).map(([wert, text]) => (
              <Pille
                key={wert}
                rolle={einzel ? 'radio' : 'checkbox'}
                gross={alle.length <= WENIGE}
                text={text}
                an={gewaehlt.includes(wert)}
                onPress={() => tippen(wert)}
              />
            ))}
          </View>
        </Rollraum>
        <Auslauf grund={F.nacht} />
      </View>
      {/* In reach however long the list is. */}
      <View style={[stil.fuss, { paddingBottom: Math.max(ABSTAND.xl, unten + ABSTAND.s) }]}>
        {einzel ? (
          <Textknopf titel={ueberspringen} onPress={onUeberspringen} mittig />
        ) : (
          <Knopf
            titel={gewaehlt.length ? t('g.weiter', 'Weiter') : ueberspringen}
            leise={!gewaehlt.length}
            laedt={laeuft}
            onPress={() => (gewaehlt.length ? onAntwort([...gewaehlt]) : onUeberspringen())}
          />
        )}
      </View>
    </>
  )
}

const spalte = { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' } as const

const stil = StyleSheet.create({
  raum: { flex: 1 },
  seite: {
    ...spalte,
    gap: ABSTAND.l,
    paddingHorizontal: RAND,
    paddingTop: ABSTAND.l,
    paddingBottom: ABSTAND.xl,
  },
  pillen: { gap: ABSTAND.s },
  fliessend: { flexDirection: 'row', flexWrap: 'wrap' },
  fuss: { ...spalte, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
