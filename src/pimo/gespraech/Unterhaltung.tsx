import { type ReactNode, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Blase } from '../Blase'
import { Schreibleiste } from '../Schreibleiste'
import type { Gespraechsstand } from '../typen'
import { Fertig } from './Fertig'
import { fragenZahl } from './fragenZahl'
import type { useGespraech } from './useGespraech'
import { Verstanden } from './Verstanden'

interface Props {
  gespraech: ReturnType<typeof useGespraech>
  stand: Gespraechsstand
  mikro: ReactNode
  onBeenden: () => void
}

/** The talk, its latest words in sight, and below it every way to answer. */
export function Unterhaltung({ gespraech, stand, mikro, onBeenden }: Props) {
  const unten = useSafeAreaInsets().bottom
  const rolle = useRef<ScrollViewInstance>(null)
  const { unterwegs, offen, laeuft, fehler, eingabe, setEingabe, antworten, absenden, entscheiden } =
    gespraech
  const { messages, optionen = [], fragen, fertig } = stand
  const waehlbar = unterwegs ? [] : optionen

  return (
    <>
      <ScrollView
        ref={rolle}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={() => rolle.current?.scrollToEnd({ animated: messages.length > 1 })}
        onLayout={() => rolle.current?.scrollToEnd({ animated: false })}
        contentContainerStyle={stil.verlauf}
      >
        {messages.map(({ rolle: wer, text }, i) => (
          // They have no other name, and new ones only ever come at the end.
          <Blase key={i} text={text} vonMir={wer !== 'pimo'} />
        ))}
        {unterwegs ? (
          <>
            <Blase vonMir blass text={unterwegs} />
            <Schrift art="neben" farbe="nebel" style={stil.kursiv}>
              {t('pimo.denkt', 'PIMO denkt …')}
            </Schrift>
          </>
        ) : null}
        <Verstanden offen={offen} onWahl={entscheiden} />
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
        {fertig ? <Fertig leer={stand.leer === true} offen={offen.length > 0} /> : null}
      </ScrollView>
      {fertig ? null : (
        <View style={[stil.unten, { paddingBottom: unten + ABSTAND.s }]}>
          {waehlbar.length ? (
            <View style={stil.optionen}>
              {waehlbar.map((text) => (
                <Knopf key={text} klein leise titel={text} onPress={() => antworten(text, false)} />
              ))}
            </View>
          ) : null}
          <Schreibleiste
            wert={eingabe}
            onText={setEingabe}
            onSenden={absenden}
            laeuft={laeuft}
            platz={
              waehlbar.length
                ? t('pimo.oder_tippen', '… oder schreib es in deinen Worten')
                : t('profil.antwort_platz', 'Deine Antwort …')
            }
            mikro={mikro}
          />
          <View style={stil.fuss}>
            <Schrift art="klein" farbe="nebel">
              {fragenZahl(fragen)}
            </Schrift>
            <Textknopf titel={t('profil.beenden', 'Gespräch beenden')} onPress={onBeenden} />
          </View>
        </View>
      )}
    </>
  )
}

const spalte = { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' } as const

const stil = StyleSheet.create({
  verlauf: { ...spalte, gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.l },
  kursiv: { fontStyle: 'italic' },
  unten: { ...spalte, gap: ABSTAND.s, paddingHorizontal: ABSTAND.m, paddingTop: ABSTAND.s },
  optionen: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  fuss: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
