import { useIsFocused, useRouter } from 'expo-router'
import { useRef } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { zielFolgen } from '@/shell/wege/zielFolgen'
import { istPimoZiel, zielInApp } from '@/shell/wege/zielInApp'
import { Blase } from '../Blase'
import { NACHRICHT_MAX } from '../grenzen'
import { Pimokopf } from '../Pimokopf'
import { Schreibfuss } from '../Schreibfuss'
import type { Fadenknopf, PimoFaden } from '../typen'
import { useFrage } from '../useFrage'
import { Verlauf } from '../Verlauf'
import { knopfText, schnelleAntworten } from './knoepfe'
import { Nachricht } from './Nachricht'

const TAKT_MS = 15_000

/** What Pimo writes to the member, and where the member writes back. */
export function PimoNachrichten() {
  const router = useRouter()
  const gehen = useGehen()
  const faden = useFaden()
  const handeln = useTun()
  const nachrichten = faden.daten?.nachrichten ?? []
  const fragen = useFrage(nachrichten.length, async (text, name) => {
    const neu = await api<PimoFaden>('/me/pimo-faden/frage', 'POST', { text, plattform: 'app' }, { name })
    await faden.ersetzen(() => neu)
  })
  const { frage, unterwegs } = fragen
  const feld = useRef<TextInputInstance>(null)
  useLaeuft(unterwegs !== '')

  function tippen({ aktion, ziel }: Fadenknopf) {
    if (aktion === 'schreiben' || (!aktion && istPimoZiel(ziel))) return feld.current?.focus()
    if (!aktion) return zielFolgen(zielInApp(ziel))
    handeln.tu(async () => {
      const neu = await api<PimoFaden>('/me/pimo-faden/aktion', 'POST', { aktion })
      await faden.ersetzen(() => neu)
    })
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
          <Verlauf stand={nachrichten.length + Number(unterwegs !== '')}>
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
          </Verlauf>
          <Schreibfuss
            ref={feld}
            wert={frage}
            onText={fragen.setFrage}
            onSenden={fragen.senden}
            laeuft={fragen.laeuft}
            platz={t('mf.eingabe', 'Nachricht an PIMO')}
            max={NACHRICHT_MAX}
          />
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

const stil = StyleSheet.create({
  leer: { textAlign: 'center' },
  antworten: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
