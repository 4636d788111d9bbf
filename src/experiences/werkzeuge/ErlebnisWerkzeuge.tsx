import { StyleSheet, View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { angabe, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { istDabei, laeuft } from '../erlebnis/regeln'
import type { Geladenes } from '../erlebnis/useErlebnis'
import type { Erlebnis } from '../typen'
import { etiketten } from './etiketten'
import { Fahrgemeinschaft } from './Fahrgemeinschaft'
import { Kalenderabo } from './Kalenderabo'
import { Sicherheitsnetz } from './Sicherheitsnetz'

interface Props {
  e: Geladenes
  onNeu: () => Promise<unknown>
}

/** What the planner tools do for this experience. */
export function ErlebnisWerkzeuge({ e, onNeu }: Props) {
  const schilder = etiketten(e)
  const worte = stand(e)
  const kalender = istDabei(e) && e.werkzeuge?.an
  const netz = e.werkzeuge?.sicherheit ? e.sicher : undefined
  const sicher = netz?.teilen || netz?.bestaetigt || netz?.checkin_moeglich ? netz : undefined
  const gescheitert = e.abgesagt_grund === 'mindestzahl'
  const mitfahrt = e.mitfahrt?.length || e.mitfahrt_moeglich ? (e.mitfahrt ?? []) : undefined
  if (!schilder.length && !worte.length && !kalender && !sicher && !gescheitert && !mitfahrt) return null
  return (
    <Karte titel={t('ewz.karte', 'Mitmachen & unterwegs')} icon="people">
      {schilder.length ? (
        <View style={stil.schilder}>
          {schilder.map((eines) => (
            <View key={eines} style={[stil.schild, { backgroundColor: F.pflaumeHell }]}>
              <Schrift art="neben">{eines}</Schrift>
            </View>
          ))}
        </View>
      ) : null}
      {worte.map((zeile) => (
        <Schrift key={zeile}>{zeile}</Schrift>
      ))}
      {gescheitert ? (
        <Hinweis
          art="warn"
          text={t('ewz.zu_wenige', 'Automatisch abgesagt: bis zur Frist kamen zu wenige Zusagen.')}
        />
      ) : null}
      {mitfahrt ? <Fahrgemeinschaft e={e} fahrten={mitfahrt} onNeu={onNeu} /> : null}
      {sicher ? <Sicherheitsnetz e={e} sicher={sicher} onNeu={onNeu} /> : null}
      {kalender ? <Kalenderabo /> : null}
    </Karte>
  )
}

/** How things are, in sentences. */
function stand(e: Erlebnis): string[] {
  const { unterkunft, mindestens: n, warteliste } = e
  const zeilen = [
    unterkunft && angabe(`🛏 ${t('ewz.unterkunft', 'Unterkunft')}`, unterkunft),
    n &&
      e.status === 'offen' &&
      (e.mindest_erreicht
        ? `✅ ${t('ewz.genug', 'Genug Zusagen — es findet statt.')}`
        : `✋ ${t(
            'ewz.noch_offen',
            'Findet statt, wenn bis {frist} mindestens {n} dabei sind — sonst wird automatisch abgesagt.',
            { frist: wann(e.mindest_frist), n },
          )}`),
    e.ich === '' &&
      laeuft(e) &&
      warteliste?.an &&
      e.belegt >= e.plaetze &&
      `⏳ ${t('ewz.voll', 'Alle Plätze sind vergeben — «Mitmachen» setzt dich auf die Warteliste.')}`,
    e.ich === 'host' &&
      warteliste?.an &&
      t('ewz.warten_n', 'Auf der Warteliste: {n}', { n: warteliste.n ?? 0 }),
  ]
  return zeilen.filter((zeile) => typeof zeile === 'string' && zeile !== '') as string[]
}

const stil = StyleSheet.create({
  schilder: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  schild: { paddingVertical: 5, paddingHorizontal: 10, borderRadius: R.pille },
})
