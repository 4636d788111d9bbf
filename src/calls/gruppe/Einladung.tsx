import { useRouter } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { anrufMoeglich } from '@/platform/anruf/medien'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Schrift } from '@/shell/kit/Schrift'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Anrufgrund } from '../Anrufgrund'
import { Anrufhinweise } from '../Anrufhinweise'
import { Anrufknopf } from '../Anrufknopf'
import { Antworten } from '../Antworten'
import type { GruppenanrufStand } from '../typen'
import type { Beitritt } from './beitritt'
import { drinText, eingehendText, gruppenname } from './gruppentexte'

const ALLE_MS = 4000

interface Props {
  id: string
  /** The member was led to the website. */
  imBrowser: boolean
  onBeitreten: (wie: Beitritt) => void
  onWebsite: () => Promise<void>
}

/** Who calls, and how many are talking already. */
export function Einladung({ id, imBrowser, onBeitreten, onWebsite }: Props) {
  const weg = pfad`/me/gruppenanrufe/${id}`
  const { daten: stand, fehler: ladefehler } = useDaten<GruppenanrufStand>(weg, {
    alle: (bisher) => (bisher && bisher.status !== 'laeuft' ? undefined : ALLE_MS),
  })
  const { tu, fehler } = useTun()
  const router = useRouter()
  const rand = useSafeAreaInsets()
  const schliessen = () => zurueckOder(router, '/anrufe')
  const laeuft = stand?.status === 'laeuft'
  const meldung = fehler || ladefehler

  async function ablehnen() {
    // It rings out by itself where this gets lost.
    await api(pfad`/me/gruppenanrufe/${id}/ablehnen`, 'POST').catch(() => undefined)
    schliessen()
  }
  async function beitreten() {
    if (!anrufMoeglich()) return onWebsite()
    // A tap may be quicker than the first answer.
    const { video, gruppe } = stand ?? (await api<GruppenanrufStand>(weg))
    onBeitreten({ video, gruppe })
  }

  return (
    <Anrufgrund
      role="main"
      style={[
        stil.grund,
        { paddingTop: rand.top + ABSTAND.xxl * 2, paddingBottom: rand.bottom + ABSTAND.xxl },
      ]}
    >
      <View style={stil.wer}>
        {stand ? (
          <>
            <Schrift art="neben" farbe="#e9dcf5">
              {`👥 ${eingehendText(stand)}`}
            </Schrift>
            <Schrift aria-hidden groesse={72}>
              👥
            </Schrift>
            <Schrift role="heading" art="titel" farbe="#ffffff" style={stil.mitte}>
              {gruppenname(stand.gruppe)}
            </Schrift>
            {stand.von_name ? (
              <Schrift farbe="#ffffff" style={stil.mitte}>
                {t('ga.ruft_an', '{name} ruft die Gruppe an', { name: stand.von_name })}
              </Schrift>
            ) : null}
            <Schrift aria-live="polite" farbe="#ffffff">
              {laeuft ? drinText(stand.drin) : t('gc.anruf_beendet', 'Anruf beendet.')}
            </Schrift>
          </>
        ) : null}
        <Anrufhinweise hinweis={imBrowser && laeuft ? imBrowserText() : ''} fehler={meldung} />
      </View>
      <Antworten>
        {laeuft || !(stand || meldung) ? (
          <>
            <Anrufknopf
              benannt
              art="auflegen"
              icon="call"
              label={t('gc.ablehnen', 'Ablehnen')}
              onPress={() => void tu(ablehnen)}
            />
            <Anrufknopf
              benannt
              art="annehmen"
              icon={stand?.video ? 'videocam' : 'call'}
              label={t('ga.beitreten', 'Beitreten')}
              onPress={() => void tu(beitreten)}
            />
          </>
        ) : (
          <Anrufknopf
            benannt
            art="auflegen"
            icon="close"
            label={t('g.schliessen', 'Schliessen')}
            onPress={schliessen}
          />
        )}
      </Antworten>
    </Anrufgrund>
  )
}

const imBrowserText = () =>
  t(
    'ga.app_browser',
    'Der Gruppenanruf öffnet sich im Browser-Fenster über der App — Kamera und Mikrofon erlauben, dann bist du drin.',
  )

const stil = StyleSheet.create({
  grund: { justifyContent: 'space-between', paddingHorizontal: RAND },
  wer: { alignItems: 'center', gap: ABSTAND.l },
  mitte: { textAlign: 'center' },
})
