import { useIsFocused, useRouter } from 'expo-router'
import { useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, type TextInputInstance, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Knopf } from '@/shell/kit/Knopf'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { zielFolgen } from '@/shell/wege/zielFolgen'
import { istPimoZiel, zielInApp } from '@/shell/wege/zielInApp'
import { Blase } from '../Blase'
import { dazu } from '../gespraech/antwort'
import { Pimokopf } from '../Pimokopf'
import { Schreibleiste } from '../Schreibleiste'
import type { Fadenknopf, PimoFaden } from '../typen'
import { knopfText, schnelleAntworten } from './knoepfe'
import { Nachricht } from './Nachricht'

const TAKT_MS = 15_000

/** What Pimo writes to the member, and where the member writes back. */
export function PimoNachrichten() {
  const router = useRouter()
  const gehen = useGehen()
  const unten = useSafeAreaInsets().bottom
  const faden = useFaden()
  const fragen = useTun()
  const handeln = useTun()
  const versuch = useVersuch()
  const [frage, setFrage] = useState('')
  const [unterwegs, setUnterwegs] = useState('')
  const feld = useRef<TextInputInstance>(null)
  const rolle = useRef<ScrollViewInstance>(null)
  const gezeigt = useRef(0)
  const nachrichten = faden.daten?.nachrichten ?? []
  useLaeuft(frage !== '' || unterwegs !== '')

  function senden() {
    const text = frage.trim()
    if (!text || fragen.laeuft) return
    setFrage('')
    setUnterwegs(text)
    fragen.tu(async () => {
      try {
        // The same words after a lost reply are the same question.
        const name = versuch(`${nachrichten.length} ${text}`)
        const neu = await api<PimoFaden>('/me/pimo-faden/frage', 'POST', { text, plattform: 'app' }, { name })
        await faden.ersetzen(() => neu)
      } catch (grund) {
        setFrage((getippt) => dazu(text, getippt))
        throw grund
      } finally {
        setUnterwegs('')
      }
    })
  }

  function tippen({ aktion, ziel }: Fadenknopf) {
    if (aktion === 'schreiben' || (!aktion && istPimoZiel(ziel))) return feld.current?.focus()
    if (!aktion) return zielFolgen(zielInApp(ziel))
    handeln.tu(async () => {
      const neu = await api<PimoFaden>('/me/pimo-faden/aktion', 'POST', { aktion })
      await faden.ersetzen(() => neu)
    })
  }

  /** To the latest words as they come; whoever reads on above stays there. */
  function gewachsen() {
    const n = nachrichten.length + Number(unterwegs !== '')
    if (n === gezeigt.current) return
    rolle.current?.scrollToEnd({ animated: gezeigt.current > 0 })
    gezeigt.current = n
  }

  const antworten = unterwegs ? [] : schnelleAntworten(nachrichten)
  return (
    <Seite
      rolltSelbst
      fehler={fragen.fehler || handeln.fehler}
      kopf={
        <Pimokopf
          unter={t('mf.unter', 'Deine Begleiterin bei VELUN')}
          onZurueck={() => zurueckOder(router, '/(tabs)/matches')}
          rechts={
            <KopfKnopf
              name="compass-outline"
              label={t('mf.naechster', 'Dein nächster Schritt')}
              onPress={() => gehen('/(tabs)/pimo')}
            />
          }
        />
      }
      daten={faden}
      umrisse="gespraech"
    >
      {() => (
        <>
          <ScrollView
            ref={rolle}
            keyboardShouldPersistTaps="handled"
            onContentSizeChange={gewachsen}
            // The keyboard takes room from below.
            onLayout={() => rolle.current?.scrollToEnd({ animated: false })}
            contentContainerStyle={stil.verlauf}
          >
            {nachrichten.length ? null : (
              <Schrift farbe="nebel" style={stil.leer}>
                {t('mf.leer', 'Hier schreibt dir PIMO: Einladungen, Erinnerungen und Neuigkeiten von VELUN.')}
              </Schrift>
            )}
            {nachrichten.map((nachricht, i) => (
              <Nachricht
                key={nachricht.id}
                nachricht={nachricht}
                // The latest one's buttons stand below it, as answers.
                knoepfe={i < nachrichten.length - 1 || unterwegs !== ''}
                onKnopf={tippen}
              />
            ))}
            {unterwegs ? <Blase vonMir blass text={unterwegs} /> : null}
            <View style={stil.antworten}>
              {antworten.map((knopf) => (
                <Knopf
                  key={`${knopf.aktion} ${knopf.ziel}`}
                  klein
                  leise
                  titel={knopfText(knopf)}
                  onPress={() => tippen(knopf)}
                />
              ))}
            </View>
          </ScrollView>
          <View style={[stil.unten, { paddingBottom: unten + ABSTAND.s }]}>
            <Schreibleiste
              ref={feld}
              wert={frage}
              onText={setFrage}
              onSenden={senden}
              laeuft={fragen.laeuft}
              platz={t('mf.eingabe', 'Nachricht an PIMO')}
              max={1000}
            />
          </View>
        </>
      )}
    </Seite>
  )
}

/** Whoever has it before them has read it. */
function useFaden() {
  const zuSehen = useIsFocused()
  return useDaten<PimoFaden>('/me/pimo-faden', {
    alle: () => (zuSehen ? TAKT_MS : undefined),
    laden: async () => {
      const faden = await api<PimoFaden>('/me/pimo-faden')
      if (faden.ungelesen) api('/me/pimo-faden/gelesen', 'POST', { alle: true }).catch(() => undefined)
      return faden
    },
  })
}

const spalte = { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' } as const

const stil = StyleSheet.create({
  verlauf: { ...spalte, gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.l },
  leer: { textAlign: 'center' },
  antworten: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  unten: { ...spalte, paddingHorizontal: ABSTAND.m, paddingTop: ABSTAND.s },
})
