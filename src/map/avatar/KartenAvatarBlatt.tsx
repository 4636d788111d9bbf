import { type ReactNode, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chip } from '@/shell/kit/feld/Chip'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Avatarteil } from '@/texts/kennungen/avatar'
import { aenderungText, nochText, optText } from './texte'
import type { AvatarStand, Stil } from './typen'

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

  function erzeugen() {
    if (stand?.einwilligung || zugestimmt) senden('/me/avatar/erzeugen', { stil, einwilligung: zugestimmt })
    else
      setFehler(
        t('ka.av_erst_zustimmen', 'Bitte zuerst zustimmen, dass dein Profilfoto an Google (Gemini) geht.'),
      )
  }
  function schliessen() {
    setZugestimmt(false)
    setFehler('')
    onZu()
  }

  const gezeigt = stand?.vorschau ?? stand?.aktiv
  const vorschau = stand?.vorschau
  return (
    <Blatt
      hoch
      offen={offen}
      titel={`🧍 ${t('ka.av_titel', 'Dein Karten-Avatar')}`}
      unter={t(
        'ka.av_text',
        'Aus deinem Profilbild entsteht eine Figur, mit der dich deine Freunde auf der Karte sehen.',
      )}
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
        <Blattrolle contentContainerStyle={formen.inhalt}>
          {!stand.hat_foto && (
            <Hinweis text={t('ka.av_ohne_foto', 'Dafür brauchst du ein freigegebenes Profilbild.')} />
          )}
          {gezeigt ? (
            <View style={formen.figuren}>
              {stand.aktiv && <Gross id={stand.aktiv.id} text={t('ka.av_aktiv', 'Dein Avatar')} />}
              {vorschau && <Gross id={vorschau.id} text={t('ka.av_vorschau', 'Vorschau')} />}
            </View>
          ) : (
            <Schrift farbe="nebel" style={formen.mitte}>
              {t('ka.av_leer', 'Noch kein Avatar — auf der Karte erscheint dein rundes Profilbild.')}
            </Schrift>
          )}
          <Auswahl name={t('ka.av_stil', 'Stil')}>
            {stand.stile.map(({ id }) => (
              <Chip
                key={id}
                rolle="radio"
                text={t(`ka.av_stil_${id}`, id)}
                an={id === stil}
                onPress={() => setStil(id)}
              />
            ))}
          </Auswahl>
          {gezeigt && (
            <View style={formen.block}>
              <Auswahl name={t('ka.av_bearbeiten', 'Bearbeiten')}>
                {(Object.keys(stand.optionen) as Avatarteil[]).map((eine) => (
                  <Chip
                    key={eine}
                    rolle="radio"
                    text={t(`ka.av_k_${eine}`, eine)}
                    an={eine === kategorie}
                    onPress={() => setKategorie(eine)}
                  />
                ))}
              </Auswahl>
              <View style={formen.reihe}>
                {stand.optionen[kategorie]?.map(({ id }) => (
                  <Tat
                    key={id}
                    text={optText(kategorie, id)}
                    aus={laeuft}
                    onPress={() => senden('/me/avatar/aendern', { basis: gezeigt.id, kategorie, option: id })}
                  />
                ))}
              </View>
            </View>
          )}
          {stand.verlauf.length > 1 && (
            <Streifen titel={t('ka.av_verlauf', 'Verlauf — antippen für Rückgängig')}>
              {stand.verlauf.toReversed().map(({ id, status, aenderung }) => (
                <Klein
                  key={id}
                  id={id}
                  label={aenderungText(aenderung)}
                  jetzt={status === 'vorschau'}
                  aus={laeuft}
                  onPress={() => senden('/me/avatar/zurueck', { id })}
                />
              ))}
            </Streifen>
          )}
          {stand.gespeichert.length > 0 && (
            <Streifen titel={t('ka.av_gespeichert', 'Deine weiteren Avatare — antippen für die Karte')}>
              {stand.gespeichert.map((id) => (
                <Klein
                  key={id}
                  id={id}
                  label={t('ka.av_auf_karte', 'Auf die Karte')}
                  aus={laeuft}
                  onPress={() => senden('/me/avatar/aktivieren', { id }, true)}
                />
              ))}
            </Streifen>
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

const Auswahl = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={formen.block}>
    <Ueberschrift text={name} />
    <View role="radiogroup" aria-label={name} style={formen.reihe}>
      {children}
    </View>
  </View>
)

const Ueberschrift = ({ text }: { text: string }) => (
  <Schrift role="heading" aria-level={3} staerke={700}>
    {text}
  </Schrift>
)

const Streifen = ({ titel, children }: { titel: string; children: ReactNode }) => (
  <View style={formen.block}>
    <Ueberschrift text={titel} />
    <Rollreihe contentContainerStyle={formen.streifen}>{children}</Rollreihe>
  </View>
)

function Figur({ id, seite, label }: { id: string; seite: number; label?: string }) {
  const { token, me } = useKonto()
  return (
    <Schutzbild
      ganz
      quelle={bildQuelle(pfad`/profile/${me?.id ?? ''}/avatar/${id}`, token)}
      label={label}
      style={{ width: seite, height: seite }}
    />
  )
}

const Gross = ({ id, text }: { id: string; text: string }) => (
  <View style={formen.gross}>
    <Figur id={id} seite={140} />
    <Schrift art="klein" farbe="nebel">
      {text}
    </Schrift>
  </View>
)

interface KleinProps {
  id: string
  label: string
  /** It is the one shown. */
  jetzt?: boolean
  aus: boolean
  onPress: () => void
}

const Klein = ({ id, label, jetzt, aus, onPress }: KleinProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={jetzt || aus}
    onPress={onPress}
    style={[formen.klein, { borderColor: jetzt ? F.korall : F.linie }]}
  >
    <Figur id={id} seite={72} />
  </Pressable>
)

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
  gross: { alignItems: 'center', gap: ABSTAND.xs },
  mitte: { textAlign: 'center' },
  streifen: { gap: ABSTAND.s },
  klein: { borderWidth: 2, borderRadius: R.mittel, overflow: 'hidden' },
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
