import { useSchloss } from '@/chats/schloss/schloss'
import type { Erlebnisliste } from '@/experiences/typen'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Kundenraum } from '../../typen'
import { RaumPlanen } from '../planen/RaumPlanen'
import { ErlebnisKarte } from './ErlebnisKarte'
import { RaumPartner } from './RaumPartner'

interface Props {
  /** The topic; none until a member's own room has loaded. */
  thema?: string
  /** The record of an own room. */
  eigener?: Kundenraum
  /** The number of an own room. */
  nummer?: string
  /** The number of an own room whose members plan together. */
  kid?: string
  wieder: string
}

const MIT_TOUREN = ['toeff', 'velo', 'wandern']

/** What those of a room do together, and where. */
export function RaumEvents({ thema, eigener, nummer, kid, wieder }: Props) {
  const gehen = useGehen()
  const offen = useSchloss() ? '&offen=1' : ''
  const satz = useDaten(thema ? pfad`/me/erlebnisse?raum=${thema}` + offen : null, {
    lesen: (antwort: Erlebnisliste) => mitLeerem(antwort, { erlebnisse: [] }),
  })
  const planen = (mehr?: { art: 'tour' }) =>
    gehen({ pathname: '/erlebnis-neu', params: { raum: thema ?? '', aus: nummer, ...mehr } })
  const nurLesen = eigener?.archiviert || eigener?.eingefroren || eigener?.darf_schreiben === false
  return (
    <>
      {kid ? <RaumPlanen raumId={kid} wieder={wieder} zu={nurLesen} /> : null}
      <Knopf
        leise={kid !== undefined}
        titel={t('ui.event_planen', 'Event oder Tour planen')}
        onPress={() => planen()}
      />
      {thema && MIT_TOUREN.includes(thema) ? (
        <Knopf leise titel={t('ew.tour_planen', 'Tour planen')} onPress={() => planen({ art: 'tour' })} />
      ) : null}
      {satz.fehler ? <Hinweis art="fehler" text={satz.fehler} /> : null}
      {satz.daten?.erlebnisse.length === 0 ? (
        <Schrift farbe="nebel">
          {t('ui.events_leer', 'Noch kein Event in diesem Raum. Plane das erste!')}
        </Schrift>
      ) : null}
      {satz.daten?.erlebnisse.map((eines) => (
        <ErlebnisKarte
          key={eines.id}
          erlebnis={eines}
          onPress={() => gehen({ pathname: '/erlebnis/[id]', params: { id: eines.id } })}
        />
      ))}
      {thema && !(nummer !== undefined && thema === 'gesundheit') ? <RaumPartner thema={thema} /> : null}
    </>
  )
}
