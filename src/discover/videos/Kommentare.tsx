import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useEinmal } from '@/shell/daten/useEinmal'
import { useTun } from '@/shell/daten/useTun'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { SendeKnopf } from '@/shell/kit/SendeKnopf'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useZurueck } from '@/shell/wege/useZurueck'
import { KOMMENTAR_MAX } from './grenzen'
import type { Kurzvideo, KurzvideoKommentar } from './typen'

interface Kommentarliste {
  kommentare?: KurzvideoKommentar[]
}

interface Props {
  video: Kurzvideo
  /** How many there are now. */
  onZahl: (kommentare: number) => void
  onFehler: (text: string) => void
  onZu: () => void
}

/** What members say to a video, which plays on above. */
export function Kommentare({ video, onZahl, onFehler, onZu }: Props) {
  const { bottom } = useSafeAreaInsets()
  const { height: hoehe } = useWindowDimensions()
  const [text, setText] = useState('')
  const hier = pfad`/kurzvideos/${video.id}/kommentare`
  const { daten, neuLaden, fehler } = useDaten<Kommentarliste | null>(hier)
  const kommentare = daten?.kommentare ?? []
  const { tu, laeuft } = useTun(onFehler)
  const einmal = useEinmal()
  useZurueck(true, onZu)

  function kommentieren() {
    const worte = text.trim()
    if (!worte) return
    tu(async () => {
      const gezaehlt = await einmal<{ kommentare: number }>(
        `${video.kommentare} ${worte}`,
        (name) => api(hier, 'POST', { text: worte }, { name }),
        async () => {
          const alle = (await api<Kommentarliste | null>(hier))?.kommentare ?? []
          const neu = alle.some(
            (einer) => einer.text === worte && !kommentare.some(({ id }) => id === einer.id),
          )
          return neu ? { kommentare: alle.length } : undefined
        },
      )
      setText('')
      onZahl(gezaehlt.kommentare)
      await neuLaden()
    })
  }

  const weg = ({ id }: KurzvideoKommentar) =>
    tu(async () => {
      await api(pfad`/kurzvideos/kommentare/${id}`, 'DELETE')
      onZahl(Math.max(0, (video.kommentare ?? 0) - 1))
      await neuLaden()
    })

  return (
    <TastaturRaum unten={0} style={stil.raum}>
      <View
        role="region"
        aria-label={t('kv.kommentare', 'Kommentare')}
        style={[stil.blatt, { height: hoehe / 2, backgroundColor: F.pflaume }]}
      >
        <View style={stil.kopf}>
          <Schrift role="heading" aria-level={2} art="blatt" style={stil.breit}>
            {t('kv.kommentare', 'Kommentare')}
          </Schrift>
          <Rundknopf icon="close" label={t('g.schliessen', 'Schliessen')} onPress={onZu} />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={stil.liste}>
          {fehler ? <Schrift farbe="rot">{fehler}</Schrift> : null}
          {daten && !kommentare.length && (
            <Schrift farbe="nebel">{t('kv.k_leer', 'Noch keine Kommentare. Schreib den ersten!')}</Schrift>
          )}
          {kommentare.map((einer) => (
            <View key={einer.id} style={stil.zeile}>
              <Schrift art="neben" style={stil.breit}>
                <Schrift art="neben" staerke={700}>
                  {einer.name}
                </Schrift>
                {` ${einer.text}`}
              </Schrift>
              {einer.loeschbar && (
                <Rundknopf
                  icon="trash-outline"
                  label={t('ew.loeschen', 'Löschen')}
                  onPress={() => weg(einer)}
                />
              )}
            </View>
          ))}
        </ScrollView>
        <View style={[stil.zeile, stil.feld, { paddingBottom: Math.max(ABSTAND.s, bottom) }]}>
          <View style={stil.breit}>
            <Eingabe
              placeholder={t('kv.k_platz', 'Kommentar schreiben …')}
              value={text}
              onChangeText={setText}
              maxLength={KOMMENTAR_MAX}
              onSubmitEditing={kommentieren}
              returnKeyType="send"
            />
          </View>
          <SendeKnopf
            icon="send"
            label={t('ent.senden', 'Senden')}
            disabled={laeuft || !text.trim()}
            onPress={kommentieren}
          />
        </View>
      </View>
    </TastaturRaum>
  )
}

const stil = StyleSheet.create({
  raum: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  blatt: {
    flexShrink: 1,
    borderTopLeftRadius: R.gross,
    borderTopRightRadius: R.gross,
    overflow: 'hidden',
  },
  kopf: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: RAND, paddingTop: ABSTAND.m },
  breit: { flex: 1 },
  liste: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.m },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  feld: { paddingHorizontal: ABSTAND.m, paddingTop: ABSTAND.s },
})
