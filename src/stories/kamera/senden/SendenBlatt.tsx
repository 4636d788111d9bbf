import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SNAP_ZEITEN } from '@/media/grenzen'
import { zeitName, zeitZeichen } from '@/media/snapzeit'
import { Liste } from '@/platform/liste/Liste'
import type { Datensatz } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Chip } from '@/shell/kit/feld/Chip'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { angabe, t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { BESCHRIFTUNG_MAX } from '../../grenzen'
import { KAMERA_ZIELE_MAX } from '../grenzen'
import { useStartKamera } from '../useStartKamera'
import { Empfaengerzeile } from './Empfaengerzeile'
import { abschnitte, type Empfaenger, type Empfaengerliste, empfaengerVon, type Wahl } from './empfaenger'
import { meineStory } from './ergebnis'

interface Props {
  /** What stands with the picture. */
  text: string
  liste: Pick<Datensatz<Empfaengerliste>, 'daten' | 'fehler'>
  /** Whom the camera was opened for. */
  an?: string
  stories: boolean
  snapZeit: { s: number; setS: (sekunden: number) => void }
  /** It opens once; else it is a photo that stays. */
  alsSnap: boolean
  setAlsSnap: (an: boolean) => void
  onSenden: (wahl: Wahl) => Promise<void>
  onZu: () => void
}

const KEINE: Empfaengerliste = { freunde: [], gruppen: [], beste: [], zuletzt: [] }

/** Who gets it, and whether it goes once they have seen it. */
export function SendenBlatt(props: Props) {
  const { text, liste, an, stories, snapZeit, alsSnap, setAlsSnap, onSenden, onZu } = props
  const rand = useSafeAreaInsets()
  const daten = liste.daten ?? KEINE
  const [story, setStory] = useState(false)
  const [suche, setSuche] = useState('')
  const [schluessel, setSchluessel] = useState<readonly string[]>(an === undefined ? [] : [`freund:${an}`])
  const [startet, setStartet] = useStartKamera()
  const { tu, laeuft, fehler, setFehler } = useTun()

  const alle = empfaengerVon(daten)
  // Whoever gets photos alone is none of them while it is a snap.
  const gewaehlt = schluessel
    .flatMap((einer) => alle.find((eine) => eine.schluessel === einer) ?? [])
    .filter(({ grund }) => !alsSnap || grund === undefined)
  const zahl = gewaehlt.length + Number(story)
  // Those who get photos alone count again once it is one.
  const zuViele = gewaehlt.length > KAMERA_ZIELE_MAX
  const hinweis =
    fehler || (zuViele && t('kam.zu_viele', 'Höchstens {n} Empfänger auf einmal.', { n: KAMERA_ZIELE_MAX }))
  const zeilen = abschnitte(daten, suche).flatMap(({ titel, leute }) => (titel ? [titel, ...leute] : leute))

  function umschalten({ schluessel: dieser, name, grund }: Empfaenger) {
    const war = gewaehlt.some((einer) => einer.schluessel === dieser)
    if (!war && alsSnap && grund !== undefined) return setFehler(angabe(name, grund))
    setFehler('')
    setSchluessel(war ? schluessel.filter((einer) => einer !== dieser) : [...schluessel, dieser])
  }

  const senden = () => tu(() => onSenden({ gewaehlt, story, alsSnap, sekunden: snapZeit.s }))

  const art = (snap: boolean, text: string) => (
    <Chip
      rolle="radio"
      an={alsSnap === snap}
      text={text}
      onPress={() => {
        setFehler('')
        setAlsSnap(snap)
      }}
    />
  )
  const titel = alsSnap && gewaehlt.length ? t('snap.senden', 'Snap senden') : t('ent.senden', 'Senden')

  return (
    <Schicht gleitet name={t('kam.senden_an', 'Senden an …')} onZu={onZu}>
      <View style={[stil.seite, { backgroundColor: F.nacht, paddingTop: rand.top }]}>
        <TastaturRaum style={stil.spalte}>
          <View style={stil.kopf}>
            <Rundknopf icon="arrow-back" label={t('g.abbrechen', 'Abbrechen')} groesse={44} onPress={onZu} />
            <Schrift role="heading" art="titel" style={stil.titel}>
              {t('kam.senden_an', 'Senden an …')}
            </Schrift>
          </View>
          <View style={stil.oben}>
            <Suchfeld
              wert={suche}
              onChange={setSuche}
              hinweis={t('pe.suchen', 'Suchen')}
              style={{ backgroundColor: F.pflaume }}
            />
            <View role="radiogroup" aria-label={t('kam.senden_an', 'Senden an …')} style={stil.chips}>
              {art(true, t('snap.als_snap', 'Als Snap'))}
              {art(false, t('snap.als_chat', 'Als Foto im Chat'))}
            </View>
            {alsSnap ? (
              <View role="radiogroup" aria-label={t('snap.dauer', 'Anzeigedauer:')} style={stil.chips}>
                <Icon name="timer-outline" size={20} color={F.nebel} />
                {SNAP_ZEITEN.map((s) => (
                  <Zeit key={s} s={s} an={s === snapZeit.s} onPress={() => snapZeit.setS(s)} />
                ))}
              </View>
            ) : null}
            {stories && !suche.trim() ? (
              <SchalterZeile label={meineStory()} wert={story} setzen={setStory} />
            ) : null}
            {story && text.trim().length > BESCHRIFTUNG_MAX ? (
              <Hinweis
                art="warn"
                text={t('kam.story_kurz', 'In der Story stehen die ersten {n} Zeichen deines Textes.', {
                  n: BESCHRIFTUNG_MAX,
                })}
              />
            ) : null}
          </View>
          <View style={stil.liste}>
            <Liste
              data={zeilen}
              wahl={suche}
              extraData={[gewaehlt, alsSnap]}
              keyboardShouldPersistTaps="handled"
              keyExtractor={(zeile) => (typeof zeile === 'string' ? zeile : zeile.schluessel)}
              renderItem={({ item }) =>
                typeof item === 'string' ? (
                  <Zwischentitel text={item} />
                ) : (
                  <Empfaengerzeile
                    wer={item}
                    an={gewaehlt.some((einer) => einer.schluessel === item.schluessel)}
                    zu={alsSnap && item.grund !== undefined}
                    onPress={() => umschalten(item)}
                  />
                )
              }
              ListFooterComponent={
                <View style={stil.ende}>
                  {liste.daten && !alle.length ? (
                    <Schrift farbe="nebel">
                      {t('ka.keine_freunde', 'Noch keine Freunde — lade sie ein.')}
                    </Schrift>
                  ) : null}
                  {liste.fehler && !liste.daten ? <Hinweis art="fehler" text={liste.fehler} /> : null}
                  <Schrift art="klein" farbe="nebel">
                    {alsSnap
                      ? t(
                          'snap.hinweis',
                          'Ein Snap verschwindet nach dem Ansehen — nur an Freunde mit bestätigter Nummer, geprüft wie jedes Bild, nicht speicherbar.',
                        )
                      : t(
                          'kam.hinweis',
                          'Jedes Foto geht durch dieselbe Prüfung wie jedes Bild auf VELUN. Höchstens 10 Empfänger auf einmal.',
                        )}
                  </Schrift>
                  <SchalterZeile
                    label={t('snap.start_kamera', 'Beim Öffnen der App gleich die Kamera')}
                    wert={startet}
                    setzen={setStartet}
                  />
                </View>
              }
            />
          </View>
          <View style={[stil.fuss, { borderColor: F.linie, paddingBottom: rand.bottom + ABSTAND.m }]}>
            {hinweis ? <Hinweis art="fehler" text={hinweis} /> : null}
            {zahl ? (
              <Schrift art="neben" numberOfLines={1}>
                {[...(story ? [meineStory()] : []), ...gewaehlt.map(({ name }) => name)].join(', ')}
              </Schrift>
            ) : null}
            <Knopf
              icon="send"
              titel={zahl ? `${titel} (${zahl})` : titel}
              laedt={laeuft}
              disabled={!zahl || zuViele}
              onPress={senden}
            />
          </View>
        </TastaturRaum>
      </View>
    </Schicht>
  )
}

const Zeit = ({ s, an, onPress }: { s: number; an: boolean; onPress: () => void }) => (
  <Chip rolle="radio" text={zeitZeichen(s)} name={zeitName(s)} an={an} onPress={onPress} />
)

const stil = StyleSheet.create({
  seite: { flex: 1 },
  spalte: { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, padding: ABSTAND.s },
  titel: { flex: 1 },
  oben: { gap: ABSTAND.s, paddingHorizontal: RAND },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
  liste: { flex: 1 },
  ende: { gap: ABSTAND.m, padding: RAND },
  fuss: { gap: ABSTAND.s, paddingHorizontal: RAND, paddingTop: ABSTAND.m, borderTopWidth: 1 },
})
