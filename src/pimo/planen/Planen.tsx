import { useRouter } from 'expo-router'
import { useRef } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { webseiteOeffnen } from '@/platform/app/webseite'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { adresse } from '@/shell/daten/adresse'
import { Chip } from '@/shell/kit/feld/Chip'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Blase } from '../Blase'
import { VORHABEN_MAX } from '../grenzen'
import { Pimokopf } from '../Pimokopf'
import { Schreibfuss } from '../Schreibfuss'
import { Planblatt } from './Planblatt'
import type { Planergebnis } from './typen'
import { usePlan } from './usePlan'

/** The member says what they have in mind; Pimo proposes it, and makes it true after their yes. */
export function Planen() {
  const router = useRouter()
  const rolle = useRef<ScrollViewInstance>(null)
  const planung = usePlan(() => rolle.current?.scrollTo({ y: 0 }))
  const { plan, entwurf, ergebnis, worte, laeuft, sagen } = planung
  useLaeuft(entwurf !== undefined)

  return (
    <Seite
      rolltSelbst
      fehler={planung.fehler}
      kopf={
        <Pimokopf
          titel={t('planer.titel', 'Plan etwas mit PIMO')}
          onZurueck={() => zurueckOder(router, '/(tabs)/pimo')}
        />
      }
    >
      <ScrollView ref={rolle} keyboardShouldPersistTaps="handled" contentContainerStyle={stil.inhalt}>
        {ergebnis ? <Ergebnis ergebnis={ergebnis} /> : null}
        {plan || ergebnis ? null : (
          <>
            <Blase
              vonMir={false}
              text={t(
                'planer.unter',
                'Sag mir, was du vorhast: «Am Donnerstag mit Mia zu Mittag essen» oder «nächste Woche ein Kochkurs».',
              )}
            />
            <NieOhneJa />
          </>
        )}
        {laeuft && !entwurf ? (
          <Schrift art="neben" farbe="nebel" aria-live="polite">
            {t('app.pimo_schaut', 'PIMO schaut …')}
          </Schrift>
        ) : null}
        {plan?.satz ? <Blase vonMir={false} text={plan.satz} /> : null}
        {plan?.nachfrage ? (
          <View style={stil.antworten}>
            {plan.nachfrage.optionen?.map(({ wert, text }) => (
              <Chip key={wert} text={text} onPress={() => sagen(wert)} />
            ))}
          </View>
        ) : null}
        {plan && entwurf ? (
          <Planblatt
            plan={plan}
            entwurf={entwurf}
            aendern={planung.aendern}
            laeuft={laeuft}
            onJa={planung.bestaetigen}
          >
            <NieOhneJa />
          </Planblatt>
        ) : null}
      </ScrollView>
      <Schreibfuss
        wert={worte}
        onText={planung.setWorte}
        onSenden={() => sagen(worte)}
        laeuft={laeuft}
        platz={
          plan?.nachfrage?.was === 'wo'
            ? t('planer.platz_ort', 'z. B. «in Luzern»')
            : t('planer.platz', 'Was hast du vor?')
        }
        max={VORHABEN_MAX}
      />
    </Seite>
  )
}

const NieOhneJa = () => (
  <Schrift art="klein" farbe="nebel">
    {t('planer.nie_ohne_ja', 'PIMO bucht nie ohne dein Ja. Der Betrieb sieht von dir nur den Vornamen.')}
  </Schrift>
)

function Ergebnis({ ergebnis: { text, erlebnis, buchen_url } }: { ergebnis: Planergebnis }) {
  const gehen = useGehen()
  return (
    <>
      <Hinweis art="ok" text={text} />
      <Knopf
        titel={t('planer.zum_erlebnis', 'Zum Erlebnis')}
        onPress={() => gehen({ pathname: '/erlebnis/[id]', params: { id: erlebnis.id } })}
      />
      {buchen_url ? (
        <Knopf
          leise
          icon="open-outline"
          titel={t('planer.jetzt_buchen', 'Jetzt beim Betrieb buchen')}
          onPress={() => webseiteOeffnen(adresse(buchen_url))}
        />
      ) : null}
    </>
  )
}

const spalte = { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' } as const

const stil = StyleSheet.create({
  inhalt: { ...spalte, gap: ABSTAND.l, paddingHorizontal: RAND, paddingVertical: ABSTAND.l },
  antworten: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
