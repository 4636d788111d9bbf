import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { einwilligen } from '@/profile/einwilligen'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Option } from '@/shell/kit/blatt/Option'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { umgeschaltet } from '@/shell/umgeschaltet'
import {
  FREIGABEDAUERN,
  FREIGABEMODI,
  type Freigabedauer,
  type Freigabemodus,
} from '@/texts/kennungen/freigabe'
import type { GanzeKarte } from '../ganz'
import { gleichMelden } from '../melden/standortMelden'
import { teilt } from './teilt'

interface Props {
  daten: GanzeKarte
  offen: boolean
  onZu: () => void
  /** Loads the map anew. */
  geaendert: () => Promise<unknown>
}

interface Wahl {
  modus: Freigabemodus
  dauer: Freigabedauer
  auswahl: readonly string[]
  zugestimmt: boolean
}

/** Each opening begins with the record as it stands. */
const vorgabe = ({ freigabe, auswahl }: GanzeKarte): Wahl => ({
  modus: freigabe.modus === 'aus' ? 'alle' : freigabe.modus,
  dauer: '1h',
  auswahl,
  zugestimmt: false,
})

/** Who sees where the member is, and for how long. */
export function FreigabeEinstellungen({ daten, offen, onZu, geaendert }: Props) {
  const { freigabe, freunde, einwilligung } = daten
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [geaenderte, setGeaenderte] = useState<Partial<Wahl>>({})
  const { modus, dauer, auswahl, zugestimmt } = { ...vorgabe(daten), ...geaenderte }
  const waehlen = (neu: Partial<Wahl>) => setGeaenderte({ ...geaenderte, ...neu })
  const zeigtSich = teilt({ modus })

  function schliessen() {
    setGeaenderte({})
    setFehler('')
    onZu()
  }
  const speichern = () =>
    tu(async () => {
      if (zeigtSich && zugestimmt) await einwilligen('standort')
      await api('/me/karte/freigabe', 'PUT', { modus, dauer, freunde: auswahl, einwilligung: zugestimmt })
      gleichMelden()
      await geaendert()
      schliessen()
    })
  const bewegungZeigen = (an: boolean) =>
    tu(async () => {
      await api('/me/karte/bewegung', 'PUT', { an })
      gleichMelden()
      await geaendert()
    })
  const widerrufen = () =>
    tu(async () => {
      await api('/me/karte/einwilligung', 'DELETE')
      await geaendert()
      schliessen()
    })
  const umschalten = (wer: string) =>
    waehlen({
      auswahl: umgeschaltet(auswahl, wer),
    })

  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('ka.blatt_titel', 'Wer sieht meinen Standort?')}
      onClose={schliessen}
      fehler={fehler}
      fuss={
        <Knopf
          titel={
            zeigtSich && !teilt(freigabe)
              ? t('ka.teilen_start', 'Teilen starten')
              : t('g.speichern', 'Speichern')
          }
          laedt={laeuft}
          onPress={speichern}
        />
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        <View role="radiogroup" aria-label={t('ka.teilen_mit', 'Standort teilen mit')}>
          {FREIGABEMODI.map((einer) => (
            <Option
              key={einer}
              k={einer}
              l={t(`ka.m_${einer}`, einer)}
              an={einer === modus}
              onPress={() => waehlen({ modus: einer })}
            />
          ))}
        </View>
        {modus === 'auswahl' && (
          <View>
            <Schrift role="heading" aria-level={3} staerke={700}>
              {t('ka.welche', 'Welche Freunde?')}
            </Schrift>
            {freunde.length ? null : (
              <Schrift farbe="nebel">{t('ka.keine_freunde', 'Noch keine Freunde — lade sie ein.')}</Schrift>
            )}
            {freunde.map(({ user_id, name }) => (
              <Option
                key={user_id}
                mehrfach
                k={user_id}
                l={name}
                an={auswahl.includes(user_id)}
                onPress={umschalten}
              />
            ))}
          </View>
        )}
        {zeigtSich && (
          <>
            <Chipwahl
              titel={t('ka.wie_lange', 'Wie lange?')}
              werte={FREIGABEDAUERN.map((eine) => [eine, t(`ka.d_${eine}`, eine)])}
              wert={dauer}
              onWahl={(eine) => waehlen({ dauer: eine })}
            />
            <Einstellung
              letzte
              titel={t('ka.bw_zeigen', 'Bewegung zeigen')}
              unter={t(
                'ka.bw_zeigen_t',
                'Deine Freunde sehen am Pin, ob du gerade im Zug 🚆, im Auto 🚗, auf dem Fahrrad 🚴 oder zu Fuss 🚶 bist — nie die genaue Geschwindigkeit, kein Verlauf. Ab Werk aus — nur du schaltest es ein.',
              )}
              name={t('ka.bw_zeigen', 'Bewegung zeigen')}
              an={freigabe.bewegung}
              onWechsel={bewegungZeigen}
            />
            {!einwilligung && (
              <SchalterZeile
                label={t(
                  'ka.einwilligung',
                  'Ich bin einverstanden, dass die gewählten Freunde meinen ungefähren Standort (~1 km) sehen, solange ich teile. Ich kann das jederzeit ausschalten oder widerrufen.',
                )}
                wert={zugestimmt}
                setzen={(an) => waehlen({ zugestimmt: an })}
              />
            )}
          </>
        )}
        {einwilligung && (
          <Textknopf titel={t('ka.widerruf', 'Einwilligung widerrufen')} onPress={widerrufen} />
        )}
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
