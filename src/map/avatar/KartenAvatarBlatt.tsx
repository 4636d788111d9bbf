import { useRef, useState } from 'react'
import { ActivityIndicator, Pressable, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Avatarteil, Stil } from '@/texts/kennungen/avatar'
import { Figuren, GrosseFigur } from './Figuren'
import { aenderungText, nochText, optText } from './texte'
import type { AvatarStand } from './typen'

interface Props {
  offen: boolean
  onZu: () => void
  /** What friends see on the map has changed. */
  onNeu: () => Promise<unknown>
}

/** The figure that stands for the member on the map: made of their photo, changed step by step, and taken over. */
export function KartenAvatarBlatt({ offen, onZu, onNeu }: Props) {
  const satz = useDaten<AvatarStand>(offen ? '/me/avatar' : null)
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [stil, setStil] = useState<Stil>('3d')
  const [kategorie, setKategorie] = useState<Avatarteil>('frisur')
  const [zugestimmt, setZugestimmt] = useState(false)
  const [entsteht, setEntsteht] = useState(false)
  const rolle = useRef<ScrollViewInstance>(null)
  const stand = satz.daten

  /** Each call answers with the whole record. */
  const warten = (ruf: () => Promise<AvatarStand>, aufKarte = false) =>
    tu(async () => {
      const neu = await ruf()
      await satz.ersetzen(() => neu)
      if (aufKarte) await onNeu()
    })
  const senden = (weg: string, body: object, aufKarte?: boolean) =>
    warten(() => api(weg, 'POST', body), aufKarte)

  /** A new figure takes its time. */
  async function malen(weg: string, body: object) {
    setEntsteht(true)
    await senden(weg, body)
    setEntsteht(false)
  }

  async function erzeugen() {
    if (!stand?.einwilligung && !zugestimmt) {
      return setFehler(
        t('ka.av_erst_zustimmen', 'Bitte zuerst zustimmen, dass dein Profilfoto an Google (Gemini) geht.'),
      )
    }
    await malen('/me/avatar/erzeugen', { stil, einwilligung: zugestimmt })
    // The figure stands above all that was just chosen.
    rolle.current?.scrollTo({ y: 0 })
  }
  function schliessen() {
    setZugestimmt(false)
    setFehler('')
    onZu()
  }

  const gezeigt = stand?.vorschau ?? stand?.aktiv
  const { verlauf = [], gespeichert = [] } = stand ?? {}
  const vorschau = stand?.vorschau
  return (
    <Blatt
      hoch
      offen={offen}
      titel={`🧍 ${t('ka.av_titel', 'Dein Karten-Avatar')}`}
      unter={
        entsteht
          ? t('ka.av_laedt', 'Dein Avatar entsteht … das dauert etwa eine halbe Minute.')
          : t(
              'ka.av_text',
              'Aus deinem Profilbild entsteht eine Figur, mit der dich deine Freunde auf der Karte sehen.',
            )
      }
      onClose={schliessen}
      fehler={fehler}
      fuss={
        stand && (
          <View style={formen.reihe}>
            <Knopf
              leise={Boolean(vorschau)}
              laedt={laeuft}
              titel={gezeigt ? t('ka.av_neu', 'Neu erzeugen') : t('ka.av_erzeugen', 'Avatar erzeugen')}
              onPress={erzeugen}
              style={formen.breit}
            />
            {vorschau && (
              <Knopf
                disabled={laeuft}
                titel={t('ka.av_uebernehmen', 'Übernehmen')}
                onPress={() => senden('/me/avatar/uebernehmen', { id: vorschau.id }, true)}
                style={formen.breit}
              />
            )}
          </View>
        )
      }
    >
      {stand ? (
        <Blattrolle ref={rolle} contentContainerStyle={formen.inhalt}>
          {!stand.hat_foto && (
            <Hinweis text={t('ka.av_ohne_foto', 'Dafür brauchst du ein freigegebenes Profilbild.')} />
          )}
          {gezeigt ? (
            <View style={formen.figuren}>
              {stand.aktiv && <GrosseFigur id={stand.aktiv.id} text={t('ka.av_aktiv', 'Dein Avatar')} />}
              {vorschau && <GrosseFigur id={vorschau.id} text={t('ka.av_vorschau', 'Vorschau')} />}
            </View>
          ) : (
            <Schrift farbe="nebel" style={formen.mitte}>
              {t('ka.av_leer', 'Noch kein Avatar — auf der Karte erscheint dein rundes Profilbild.')}
            </Schrift>
          )}
          <Chipwahl
            titel={t('ka.av_stil', 'Stil')}
            werte={stand.stile.map(({ id }) => [id, t(`ka.av_stil_${id}`, id)])}
            wert={stil}
            onWahl={setStil}
          />
          {gezeigt && (
            <View style={formen.block}>
              <Chipwahl
                titel={t('ka.av_bearbeiten', 'Bearbeiten')}
                werte={(Object.keys(stand.optionen) as Avatarteil[]).map((eine) => [
                  eine,
                  t(`ka.av_k_${eine}`, eine),
                ])}
                wert={kategorie}
                onWahl={setKategorie}
              />
              <View style={formen.reihe}>
                {stand.optionen[kategorie]?.map(({ id }) => (
                  <Tat
                    key={id}
                    text={optText(kategorie, id)}
                    aus={laeuft}
                    onPress={() => malen('/me/avatar/aendern', { basis: gezeigt.id, kategorie, option: id })}
                  />
                ))}
              </View>
            </View>
          )}
          {verlauf.length > 1 && (
            <Figuren
              titel={t('ka.av_verlauf', 'Verlauf — antippen für Rückgängig')}
              figuren={verlauf.toReversed().map(({ id, status, aenderung }) => ({
                id,
                label: aenderungText(aenderung),
                jetzt: status === 'vorschau',
              }))}
              aus={laeuft}
              onWahl={(id) => senden('/me/avatar/zurueck', { id })}
            />
          )}
          {gespeichert.length > 0 && (
            <Figuren
              titel={t('ka.av_gespeichert', 'Deine weiteren Avatare — antippen für die Karte')}
              figuren={gespeichert.map((id) => ({ id, label: t('ka.av_auf_karte', 'Auf die Karte') }))}
              aus={laeuft}
              onWahl={(id) => senden('/me/avatar/aktivieren', { id }, true)}
            />
          )}
          {!stand.einwilligung && (
            <SchalterZeile
              label={t(
                'ka.av_einwilligung',
                'Ich bin einverstanden, dass mein freigegebenes Profilfoto zur Erzeugung an Google (Gemini) gesendet wird. Widerrufbar — dann werden meine Avatare gelöscht.',
              )}
              wert={zugestimmt}
              setzen={setZugestimmt}
            />
          )}
          <Schrift art="klein" farbe="nebel">
            {nochText(stand)}
          </Schrift>
          <View style={formen.reihe}>
            {stand.aktiv && (
              <Textknopf
                titel={t('ka.av_entfernen', 'Avatar entfernen')}
                onPress={() => warten(() => api('/me/avatar', 'DELETE'), true)}
              />
            )}
            {stand.einwilligung && (
              <Textknopf
                titel={t('ka.av_widerruf', 'Einwilligung widerrufen')}
                onPress={() => warten(() => api('/me/avatar/einwilligung', 'DELETE'), true)}
              />
            )}
          </View>
        </Blattrolle>
      ) : satz.fehler ? (
        <View style={formen.inhalt}>
          <Hinweis art="fehler" text={satz.fehler} />
        </View>
      ) : (
        <ActivityIndicator color={F.korall} style={formen.laedt} />
      )}
    </Blatt>
  )
}

/** Changes something at once; a choice would stay chosen. */
const Tat = ({ text, aus, onPress }: { text: string; aus: boolean; onPress: () => void }) => (
  <Pressable
    role="button"
    disabled={aus}
    onPress={onPress}
    style={({ pressed }) => [
      formen.tat,
      { borderColor: F.linie },
      pressed && { backgroundColor: F.pflaumeHell },
    ]}
  >
    <Schrift art="neben" staerke={600}>
      {text}
    </Schrift>
  </Pressable>
)

const formen = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  block: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  figuren: { flexDirection: 'row', justifyContent: 'center', gap: ABSTAND.l },
  mitte: { textAlign: 'center' },
  tat: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: ABSTAND.l,
    borderWidth: 1,
    borderRadius: R.pille,
  },
  breit: { flexGrow: 1 },
  laedt: { margin: ABSTAND.xxl },
})
