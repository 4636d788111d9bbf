import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { useVorgangstaten } from '@/partner/useVorgangstaten'
import { Anfragezeile, Buchungszeile } from '@/partner/Vorgang'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useZeigen } from '@/shell/kit/seite/Rollraum'
import { ABSTAND } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Geladenes } from '../erlebnis/useErlebnis'
import { BeimBetrieb } from './BeimBetrieb'
import { andererTag, nochOffen, zuKlein } from './regeln'

/** Until the card has unfolded, and the page is long enough to scroll there. */
const AUFGEFALTET_MS = 350

interface Props {
  e: Geladenes
  onNeu: () => Promise<unknown>
  /** Each new count brings it into sight. */
  zeigen: number
}

/** A table for all who take part: what they have, and where they can still ask for one. */
export function Reservierung({ e, onNeu, zeigen }: Props) {
  const { fehler, gut, ...taten } = useVorgangstaten(() => {
    setGesendet(false)
    return onNeu()
  }, e)
  const [gesendet, setGesendet] = useState(false)
  /** Why a business did not get the wish: it may no longer be among those offered. */
  const [abgewiesen, setAbgewiesen] = useState('')
  const karte = useRef<ViewInstance>(null)
  const hinScrollen = useZeigen()
  useEffect(() => {
    if (!zeigen) return
    const uhr = setTimeout(() => hinScrollen(karte.current), AUFGEFALTET_MS)
    return () => clearTimeout(uhr)
  }, [zeigen, hinScrollen])
  const worte = useRef<ViewInstance>(null)
  const gesagt = Boolean(fehler || gut || gesendet || abgewiesen)
  const schon = (e.buchungen?.length ?? 0) + (e.anfragen?.length ?? 0)
  /** Counts anew once the answer stands there, and again with the row that it brings. */
  const antwort = gesagt ? schon + 1 : 0
  // What was tapped is gone with it, and the page shorter.
  useEffect(() => {
    if (antwort) hinScrollen(worte.current)
  }, [antwort, hinScrollen])
  const gehen = useGehen()
  const betriebe = nochOffen(e)
  const gefragt = zeigen > 0 || schon > 0
  return (
    <View ref={karte}>
      <Faltkarte
        name="reservierung"
        titel={t('abu.reservierung', 'Reservierung beim Partner')}
        icon="restaurant"
        stand={gefragt ? undefined : betriebe.map(({ name }) => name).join(' · ')}
        wartet={gefragt || gesagt}
      >
        {e.buchungen?.map((b) => (
          <Buchungszeile key={b.id} b={b} taten={taten} mitBetrieb />
        ))}
        {e.anfragen?.map((a) => (
          <Anfragezeile key={a.id} a={a} taten={taten} mitBetrieb />
        ))}
        {zuKlein(e).map(({ name, personen }) => (
          <Hinweis
            key={name}
            art="warn"
            text={t('abu.zu_klein', '{betrieb}: reserviert für {n} — inzwischen seid ihr {m}.', {
              betrieb: name,
              n: personen,
              m: e.belegt,
            })}
          />
        ))}
        {andererTag(e).map(({ betrieb, wann: am }) => (
          <Hinweis
            key={`${betrieb} ${am}`}
            art="warn"
            text={t('abu.anderer_tag', '{betrieb}: reserviert für {am}. Euer Event beginnt {start}.', {
              ...{ betrieb, am },
              start: wann(e.start),
            })}
          />
        ))}
        {gesagt ? (
          <View ref={worte} style={stil.betrieb}>
            {gut ? <Hinweis art="ok" text={gut} /> : null}
            {gesendet ? (
              <Hinweis
                art="ok"
                text={t(
                  'abu.alle_hoeren',
                  'Gesendet — alle hier bekommen Bescheid, sobald der Betrieb antwortet.',
                )}
              />
            ) : null}
            {fehler || abgewiesen ? <Hinweis art="fehler" text={fehler || abgewiesen} /> : null}
          </View>
        ) : null}
        {betriebe.map((betrieb, i) => (
          <View
            key={betrieb.partner_id}
            style={[
              stil.betrieb,
              i > 0 && { borderTopColor: F.linie, borderTopWidth: 1, paddingTop: ABSTAND.m },
            ]}
          >
            <BeimBetrieb
              e={e}
              betrieb={betrieb}
              onFehler={setAbgewiesen}
              onNeu={(durch) => {
                setGesendet(durch)
                return onNeu()
              }}
            />
          </View>
        ))}
        <Schrift art="klein" farbe="nebel">
          {t(
            'partnerkarte.buchen_text',
            'Bezahlt wird beim Betrieb — nie in der App. Der Betrieb sieht deinen Vornamen und deine Nachricht.',
          )}
        </Schrift>
        <Knopf
          leise
          klein
          titel={t('abu.titel', 'Meine Buchungen & Anfragen')}
          onPress={() => gehen('/buchungen')}
        />
      </Faltkarte>
    </View>
  )
}

const stil = StyleSheet.create({ betrieb: { gap: ABSTAND.s } })
