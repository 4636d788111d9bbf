import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Chip } from '@/shell/kit/feld/Chip'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { TestSchild } from '@/shell/kit/TestSchild'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND } from '@/shell/masse'
import { angabe, t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Absichtswahl, Nachfrage } from '../typen'
import { Kachel } from './Kachel'
import { useAbsicht } from './useAbsicht'

/** The short way into the rooms: what a member would like to do, in a few taps. */
export function Absicht() {
  const { vorschau } = useFunktionen()
  const { satz, stand, fehler, regeln, regelnSetzen, kachel, nachfrage, lust } = useAbsicht()
  return (
    <Seite
      titel={t('ui.absicht_titel', 'Was möchtest du?')}
      unter={t('ui.absicht_unter', 'Mehrfachwahl — jederzeit änderbar')}
      daten={{ ...satz, daten: stand }}
      fehler={fehler}
    >
      {({ kacheln, gewaehlt = [], nicht_beigetreten = [], nachfragen = [], mehr, heute }) => {
        const angeboten = kacheln.filter(({ verfuegbar }) => verfuegbar)
        return (
          <>
            <TestSchild an={vorschau('absicht')} />
            <Schrift art="neben" farbe="nebel">
              {t(
                'ui.absicht_text',
                'VELUN ist die Begegnungs- und Erlebnisplattform: online kennenlernen, offline erleben. Wähle, worauf du Lust hast — wir öffnen dir die passenden Räume.',
              )}
            </Schrift>
            <View style={stil.kacheln}>
              {angeboten.map((eine) => (
                <Kachel
                  key={eine.id}
                  kachel={eine}
                  an={gewaehlt.includes(eine.id)}
                  onPress={() => kachel(eine.id)}
                />
              ))}
            </View>
            {angeboten.some(({ id }) => id === 'business') && (
              <SchalterZeile
                label={t(
                  'ui.regeln_ok',
                  'Business: Ich habe die Raumregeln gelesen (kein Abwerben, Verkauf nur auf Anfrage).',
                )}
                wert={regeln}
                setzen={regelnSetzen}
              />
            )}
            {nicht_beigetreten.map(({ raum, grund }) => (
              <Hinweis key={raum} art="warn" text={angabe(t(`raum.${raum}`, raum), grund)} />
            ))}
            {nachfragen
              .filter((eine) => eine.kachel !== 'mehr')
              .map((eine) => (
                <Frage key={eine.kachel} frage={eine} onWahl={(raum) => nachfrage(eine, raum)} />
              ))}
            {mehr?.gewaehlt && <Geschuetzte {...mehr} />}
            {heute?.sichtbar && (
              <Karte titel={t('ui.heute_titel', 'Heute möchte ich …')} icon="sunny">
                <Schrift art="neben" farbe="nebel">
                  {t('ui.heute_text', 'Gilt 24 Stunden, dann verschwindet es von selbst.')}
                </Schrift>
                <View style={stil.chips}>
                  {heute.optionen?.map((eine) => (
                    <Chip
                      key={eine.art}
                      text={`${eine.emoji} ${t(`lust.${eine.art}`, eine.art)}`}
                      an={heute.lust?.art === eine.art}
                      onPress={() => lust(eine)}
                    />
                  ))}
                </View>
              </Karte>
            )}
            <Knopf
              titel={t('ui.fertig_entdecken', 'Fertig — los geht’s')}
              onPress={() => router.dismissTo('/(tabs)/entdecken')}
            />
          </>
        )
      }}
    </Seite>
  )
}

/** PIMO asks what is meant; the answers are rooms. */
const Frage = ({ frage, onWahl }: { frage: Nachfrage; onWahl: (raum: string) => void }) => (
  <Karte>
    <View style={stil.frage}>
      <View aria-hidden style={stil.kreis}>
        <Farbverlauf />
        <Schrift allowFontScaling={false} art="klein" staerke={800} farbe="#fff">
          P
        </Schrift>
      </View>
      <Schrift staerke={700} style={stil.schmal}>
        {t(`ui.nf_${frage.kachel}`, frage.frage)}
      </Schrift>
    </View>
    <View style={stil.chips}>
      {frage.optionen.map(({ raum, text, aktiv }) => (
        <Chip
          key={raum}
          text={t(`raum.${raum}`, text)}
          an={aktiv || frage.gewaehlt?.includes(raum)}
          onPress={() => onWahl(raum)}
        />
      ))}
    </View>
  </Karte>
)

function Geschuetzte({ raeume = [] }: NonNullable<Absichtswahl['mehr']>) {
  const gehen = useGehen()
  return (
    <Karte titel={t('ui.mehr_titel', 'Geschützte Räume')} icon="lock-closed">
      <Schrift art="neben" farbe="nebel">
        {t(
          'ui.mehr_text',
          'Diese Räume öffnest du einzeln unter «Räume» — mit Warnhinweis und deiner Einwilligung. Nur wer selbst drin ist, sieht sie.',
        )}
      </Schrift>
      {raeume.map(({ raum, aktiv }) => (
        <Schrift key={raum}>{`${aktiv ? '✓' : '·'} ${t(`raum.${raum}`, raum)}`}</Schrift>
      ))}
      <Knopf
        klein
        leise
        titel={t('ui.zu_raeumen', 'Zu den Räumen')}
        onPress={() => gehen('/(tabs)/raeume')}
      />
    </Karte>
  )
}

const stil = StyleSheet.create({
  kacheln: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.m },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  frage: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  kreis: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  schmal: { flexShrink: 1 },
})
