import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useEinfach } from '@/shell/einfach/einfach'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { datumText } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { personenText } from './preis'
import { StatusPille } from './StatusPille'
import type { PartnerAnfrage, PartnerBuchung } from './typen'
import type { Taten } from './useVorgangstaten'

interface Rahmen {
  v: PartnerAnfrage | PartnerBuchung
  /** What, when and for how many. */
  worte: string[]
  /** Names the business, and leads to it: elsewhere than on its own page. */
  mitBetrieb?: boolean
  /** That somebody else who takes part did it. */
  fremd: string
  vorschlag?: ReactNode
  children: ReactNode
}

function Vorgang({ v, worte, mitBetrieb, fremd, vorschlag, children }: Rahmen) {
  const klein = !useEinfach()
  const gehen = useGehen()
  const { erlebnis_id: id } = v
  return (
    <View style={[stil.zeile, { borderBottomColor: F.linie }]}>
      {mitBetrieb ? (
        <Textknopf
          titel={`${v.partner} ›`}
          onPress={() => gehen({ pathname: '/betrieb/[id]', params: { id: v.partner_id } })}
          style={stil.betrieb}
        />
      ) : null}
      <View style={stil.kopf}>
        <Schrift staerke={mitBetrieb ? 400 : 700} style={stil.worte}>
          {[...worte, personenText(v.personen)].join(' · ')}
        </Schrift>
        <StatusPille status={v.status} erschienen={'erschienen' in v && v.erschienen} />
      </View>
      {id && !v.eigene ? (
        <Schrift art="klein" farbe="nebel">
          {fremd}
        </Schrift>
      ) : null}
      {v.antwort ? <Schrift art="neben">{`💬 ${v.antwort}`}</Schrift> : null}
      {vorschlag}
      <View style={stil.knoepfe}>
        {id && mitBetrieb ? (
          <Knopf
            leise
            klein={klein}
            icon="people"
            titel={t('abu.zum_erlebnis', 'Zum Erlebnis')}
            onPress={() => gehen({ pathname: '/erlebnis/[id]', params: { id } })}
          />
        ) : null}
        {children}
      </View>
    </View>
  )
}

interface BuchungProps extends Pick<Rahmen, 'mitBetrieb'> {
  b: PartnerBuchung
  taten: Taten
}

export function Buchungszeile({ b, taten, mitBetrieb }: BuchungProps) {
  const klein = !useEinfach()
  return (
    <Vorgang
      v={b}
      worte={[b.start_lokal]}
      mitBetrieb={mitBetrieb}
      fremd={t('abu.fremd_b', 'Für euer Erlebnis — gebucht von jemandem, der dabei ist.')}
    >
      {b.kann_stornieren ? (
        <Knopf
          leise
          klein={klein}
          titel={t('partnerkarte.stornieren', 'Stornieren')}
          onPress={() => taten.stornieren(b.id)}
        />
      ) : null}
    </Vorgang>
  )
}

interface AnfrageProps extends Pick<Rahmen, 'mitBetrieb'> {
  a: PartnerAnfrage
  taten: Taten
}

export function Anfragezeile({ a, taten, mitBetrieb }: AnfrageProps) {
  const klein = !useEinfach()
  const { vorschlag_datum, vorschlag_zeit: zeit = '' } = a
  return (
    <Vorgang
      v={a}
      worte={[
        a.leistung || t('partnerkarte.allgemein', 'Allgemeine Anfrage'),
        [datumText(a.datum), a.zeit].filter(Boolean).join(' '),
      ]}
      mitBetrieb={mitBetrieb}
      fremd={t('abu.fremd_a', 'Für euer Erlebnis — angefragt von jemandem, der dabei ist.')}
      vorschlag={
        a.status === 'offen' && vorschlag_datum ? (
          <Schrift art="neben" staerke={700}>
            {`📅 ${t('partnerkarte.vorschlag', 'Vorschlag des Betriebs: {datum} {zeit}', {
              datum: datumText(vorschlag_datum),
              zeit,
            }).trim()}`}
          </Schrift>
        ) : null
      }
    >
      {a.kann_vorschlag_annehmen ? (
        <Knopf
          klein={klein}
          titel={t('partnerkarte.vorschlag_annehmen', 'Vorschlag annehmen')}
          onPress={() => taten.annehmen(a)}
        />
      ) : null}
      {a.kann_zurueckziehen ? (
        <Knopf
          leise
          klein={klein}
          titel={t('abu.zurueckziehen', 'Zurückziehen')}
          onPress={() => taten.zurueckziehen(a.id)}
        />
      ) : null}
    </Vorgang>
  )
}

const stil = StyleSheet.create({
  zeile: { gap: ABSTAND.s, paddingVertical: ABSTAND.m, borderBottomWidth: StyleSheet.hairlineWidth },
  // As high as a finger needs it, but no further from its words.
  betrieb: { marginVertical: -ABSTAND.m },
  kopf: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
  worte: { flexGrow: 1, flexShrink: 1 },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
