import { useEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Anrufton } from '@/platform/anruf/Anrufbild'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Anrufhinweise } from '../Anrufhinweise'
import { Anrufknopf } from '../Anrufknopf'
import { Anrufschirm } from '../Anrufschirm'
import { Knoepfe } from '../geraet/Knoepfe'
import { Kontaktwahl } from '../Kontaktwahl'
import { useAbschied } from '../useAbschied'
import { useAmOhr } from '../useAmOhr'
import { drinText, gruppenname, lageText } from './gruppentexte'
import { Kacheln } from './Kacheln'
import type { Gruppenanruf } from './neuerGruppenanruf'

const ABSCHIED_MS = 1500

interface Props {
  id: string
  anruf: Gruppenanruf
  /** The call goes on there. */
  onWebsite: (kamera: boolean) => void
}

/** All who are in the call, and what the member can do in it. */
export function Gruppenbildschirm({ id, anruf, onWebsite }: Props) {
  const stand = useSyncExternalStore(anruf.hoeren, anruf.stand)
  const { phase, ende, andere, bild, ton, website } = stand
  const vorbei = phase === 'vorbei'
  const rand = useSafeAreaInsets()
  const [waehlt, setWaehlt] = useState(false)

  // What the member did not expect stays until they have read it.
  const schliessen = useAbschied({
    hier: { pathname: '/gruppenanruf', params: { id } },
    vorbei,
    nachMs: ende ? undefined : ABSCHIED_MS,
    sonst: '/anrufe',
  })
  useAmOhr(!vorbei && ton.aktiv === 'hoerer' && !bild)

  // biome-ignore lint/correctness/useExhaustiveDependencies: It moves once.
  useEffect(() => {
    if (website) onWebsite(website.kamera)
  }, [website])

  const lage = lageText(stand)
  const fehler = stand.fehler || andere.find(({ leitung }) => leitung.fehler)?.leitung.fehler
  return (
    <Anrufschirm>
      {andere.map(({ user_id, kennung, leitung }) => (
        <Anrufton key={`${user_id} ${kennung}`} strom={leitung.fern} />
      ))}
      <View style={[stil.seite, { paddingTop: rand.top + ABSTAND.l, paddingBottom: rand.bottom + RAND }]}>
        <View style={stil.kopf}>
          <Schrift role="heading" art="blatt" numberOfLines={2} farbe="#ffffff" style={stil.mitte}>
            {`👥 ${gruppenname(stand.gruppe)}`}
          </Schrift>
          {phase === 'laeuft' ? (
            <Schrift art="neben" farbe="#e9dcf5">
              {drinText(andere.length + 1)}
            </Schrift>
          ) : null}
          {vorbei ? null : <Anrufhinweise hinweis={lage} fehler={fehler} />}
        </View>
        {vorbei ? (
          // In the middle no notice lies over it: one may come with the very end.
          <View style={stil.ende}>
            <Anrufhinweise hinweis={lage} fehler={fehler} />
          </View>
        ) : (
          <Kacheln stand={stand} />
        )}
        <View style={stil.fuss}>
          {vorbei ? (
            <Anrufknopf
              art="auflegen"
              icon="close"
              label={t('g.schliessen', 'Schliessen')}
              onPress={schliessen}
            />
          ) : (
            <>
              <Knoepfe
                tasten={anruf.tasten}
                stand={stand}
                onDazu={phase === 'laeuft' ? () => setWaehlt(true) : undefined}
              />
              <Anrufknopf
                art="auflegen"
                icon="call"
                label={t('ga.verlassen', 'Anruf verlassen')}
                onPress={anruf.verlassen}
              />
            </>
          )}
        </View>
      </View>
      <Kontaktwahl
        offen={waehlt && !vorbei}
        weg={pfad`/me/gruppenanrufe/${id}/einladbar`}
        onZu={() => setWaehlt(false)}
        onWahl={(user_ids) => api(pfad`/me/gruppenanrufe/${id}/einladen`, 'POST', { user_ids })}
      />
    </Anrufschirm>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1, gap: ABSTAND.m, paddingHorizontal: ABSTAND.m },
  kopf: { alignItems: 'center', gap: ABSTAND.xs },
  mitte: { textAlign: 'center' },
  ende: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fuss: { alignItems: 'center', gap: ABSTAND.l },
})
