import { useRouter } from 'expo-router'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Anrufbild, Anrufton } from '@/platform/anruf/Anrufbild'
import { pfad } from '@/shell/daten/pfad'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Anrufhinweise } from '../Anrufhinweise'
import { Anrufknopf } from '../Anrufknopf'
import { Anrufschirm } from '../Anrufschirm'
import type { Anrufdaten } from '../anrufdaten'
import { Balken } from '../Balken'
import { Knoepfe } from '../geraet/Knoepfe'
import { gruppenanrufBeitreten } from '../gruppe/beitritt'
import { Kontaktwahl } from '../Kontaktwahl'
import { useAbschied } from '../useAbschied'
import { useAmOhr } from '../useAmOhr'
import { eingehendText, hinweisText, statusText } from './anruftexte'
import { Dauer } from './Dauer'
import { FernesBild } from './FernesBild'
import type { Anruf } from './neuerAnruf'

/** So long the member reads that the call is over. Where it says what to do about it, they close it themselves. */
const ABSCHIED_MS = 2000

/** On narrower screens the own picture would touch the words in the middle; lower ones have no room to move them. */
const SCHMAL = 600
const NIEDRIG = 620

/** Whom the member talks with, how the call goes, and what they can do in it. */
export function Anrufbildschirm({ id, anruf, daten }: { id: string; anruf: Anruf; daten: Anrufdaten }) {
  const stand = useSyncExternalStore(anruf.hoeren, anruf.stand)
  const { phase, leitung, bild, front, seit, gruppe } = stand
  const vorbei = phase === 'vorbei'
  const mitBild = leitung?.drueben.video === true
  const rand = useSafeAreaInsets()
  const { width, height } = useWindowDimensions()
  const router = useRouter()
  const [waehlt, setWaehlt] = useState(false)
  const verlassen = useAbschied({
    hier: { pathname: '/anruf', params: { id } },
    vorbei,
    nachMs: gruppe || stand.fehler ? undefined : ABSCHIED_MS,
    sonst: '/',
  })

  useEffect(() => anruf.gedreht(width > height), [anruf, width, height])

  useAmOhr(!vorbei && stand.ton.aktiv === 'hoerer' && !bild && !mitBild)

  // It goes on as a call of several.
  useEffect(() => {
    if (gruppe) gruppenanrufBeitreten(gruppe.id, { video: gruppe.kamera }, router.replace)
  }, [gruppe, router])

  const status = statusText(stand)
  const hinweis = hinweisText(stand)
  // Where it was, the words stay until the end.
  const eigenesDa = bild !== undefined || (vorbei && daten.video)
  const unterEigenem = eigenesDa && !mitBild && width < SCHMAL && height > NIEDRIG
  const fehler = stand.fehler || leitung?.fehler
  return (
    <Anrufschirm>
      {leitung ? <Anrufton strom={leitung.fern} /> : null}
      {leitung && mitBild ? <FernesBild leitung={leitung} /> : null}
      <View style={[stil.seite, { paddingTop: rand.top + RAND, paddingBottom: rand.bottom + RAND }]}>
        <View style={[stil.kopf, mitBild && stil.aufBild, unterEigenem && stil.unterEigenem]}>
          <View style={stil.zeile}>
            <Schrift art="neben" farbe="#e9dcf5">
              🔒{mitBild ? '' : ` ${eingehendText(daten.video)}`}
            </Schrift>
            {leitung?.gemessen ? <Balken stufe={leitung.verbunden ? leitung.gemessen.stufe : 0} /> : null}
          </View>
          {mitBild ? null : <Rund name={daten.name} uid={daten.uid} foto={daten.foto} groesse={120} />}
          <Schrift role="heading" art={mitBild ? 'blatt' : 'titel'} farbe="#ffffff" style={stil.mitte}>
            {daten.name}
          </Schrift>
          {/* Nobody wants each second read out. */}
          <Schrift aria-live={status ? 'polite' : 'off'} farbe="#ffffff" style={stil.mitte}>
            {status || (seit ? <Dauer seit={seit} /> : null)}
          </Schrift>
          <Anrufhinweise hinweis={hinweis} fehler={fehler} />
        </View>
        <View style={stil.fuss}>
          {vorbei ? null : (
            <Knoepfe
              tasten={anruf.tasten}
              stand={stand}
              onDazu={phase === 'laeuft' ? () => setWaehlt(true) : undefined}
            />
          )}
          {vorbei ? (
            <Anrufknopf
              art="auflegen"
              icon="close"
              label={t('g.schliessen', 'Schliessen')}
              onPress={verlassen}
            />
          ) : (
            <Anrufknopf
              art="auflegen"
              icon="call"
              label={t('gc.auflegen', 'Auflegen')}
              onPress={anruf.auflegen}
            />
          )}
        </View>
      </View>
      {bild ? (
        <Anrufbild vorn strom={bild} gespiegelt={front} style={[stil.eigenes, { top: rand.top + RAND }]} />
      ) : null}
      <Kontaktwahl
        offen={waehlt && !vorbei}
        weg={pfad`/me/anrufe/${id}/einladbar`}
        onZu={() => setWaehlt(false)}
        onWahl={anruf.dazuholen}
      />
    </Anrufschirm>
  )
}

const EIGENES = { width: 110, height: 150 }

const stil = StyleSheet.create({
  seite: { flex: 1, justifyContent: 'space-between', paddingHorizontal: RAND, pointerEvents: 'box-none' },
  kopf: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ABSTAND.m,
    pointerEvents: 'none',
  },
  // At the upper edge, beside the own picture: the face in the middle stays free.
  aufBild: {
    flexGrow: 0,
    alignSelf: 'flex-start',
    maxWidth: '60%',
    gap: ABSTAND.xs,
    padding: ABSTAND.m,
    borderRadius: 18,
    backgroundColor: 'rgba(12,5,17,.6)',
  },
  unterEigenem: { paddingTop: EIGENES.height + ABSTAND.l },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  mitte: { textAlign: 'center' },
  // As high with the last button alone: nothing moves as the call ends.
  fuss: { alignItems: 'center', justifyContent: 'flex-end', gap: ABSTAND.xl, minHeight: 152 },
  eigenes: {
    position: 'absolute',
    right: RAND,
    ...EIGENES,
    borderRadius: 18,
    // Two rooms can be equally dark.
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,.3)',
    overflow: 'hidden',
    backgroundColor: '#000',
    pointerEvents: 'none',
  },
})
