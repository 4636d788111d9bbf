import { befindenText } from '@/shell/schreibweise/befinden'
import { geschrieben } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { ChatZeile, Herkunft } from './typen'

const thema = (schluessel: string) => t(`raum.${schluessel}`, schluessel)

/** The room where two people saw each other. */
export function raumName(herkunft?: Herkunft | null): string {
  const schluessel = herkunft?.thema || herkunft?.raum
  return herkunft?.name || (schluessel ? thema(schluessel) : '')
}

const schloss = (herkunft?: Herkunft | null) => (herkunft?.geschuetzt ? '🔒 ' : '')

export const raumMitSchloss = (herkunft?: Herkunft | null) => schloss(herkunft) + raumName(herkunft)

/** What kind of room a talk of several has; empty for every other conversation. */
function raumEtikett({ typ, region, herkunft }: ChatZeile): string {
  const raum = t('pe.raum_kurz', 'Raum')
  if (typ === 'gruppe') return `🔒 ${t('pe.gruppe', 'Gruppe')}`
  if (typ === 'raum') {
    return [raum, region, t('pe.offen_thema', 'offen für alle im Thema')].filter(Boolean).join(' · ')
  }
  return typ === 'kunde' ? `${raum} · ${thema(herkunft?.thema ?? '')}` : ''
}

/** Where a conversation comes from: the first line that fits. */
export function herkunft(zeile: ChatZeile): string {
  const { art, typ, kontakt, team, befinden, herkunft, beendet } = zeile
  if (beendet) return t('chat.beendet', 'Diese Verbindung ist beendet.')
  if (art === 'event') return eventTag(zeile)
  if (kontakt) return `✉ ${t('na.label', 'Nachrichtenanfrage')}`
  return (
    raumEtikett(zeile) ||
    (art === 'direkt' && befindenText(befinden)) ||
    (typ === 'freund' && (team ? 'VELUN Team' : t('pe.kontakt', 'Kontakt'))) ||
    (herkunft?.raum &&
      schloss(herkunft) + t('pe.aus_raum', 'aus Raum {raum}', { raum: raumName(herkunft) })) ||
    `♥ ${t('pe.match', 'Verbindung')}`
  )
}

function eventTag({ start, abgesagt }: ChatZeile): string {
  const tag = geschrieben(start, { weekday: 'short', day: 'numeric', month: 'short' })
  const event = t('pe.event_am', 'Event {tag}', { tag }).trim()
  return abgesagt ? `${event} · ${t('pe.abgesagt', 'abgesagt')}` : event
}
