import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Erlebnis } from '../typen'

const ZEICHEN: Record<string, string> = { ziel: '🏁 ', nacht: '🌙 ' }

/** Where a tour leads. */
export function Zwischenhalte({ e: { zwischenhalte } }: { e: Erlebnis }) {
  if (!zwischenhalte?.length) return null
  // While all lie on the first day, nobody has spread them over the trip.
  const mitTag = zwischenhalte.some(({ etappe }) => etappe > 1)
  return (
    <Karte titel={t('ui.e_halte', 'Zwischenhalte')} icon="flag">
      {zwischenhalte.map(({ nr, typ, name, partner_id, etappe: n }) => (
        <Schrift key={nr}>
          {nr}. {ZEICHEN[typ] ?? ''}
          {name}
          {partner_id ? ` · ${t('bte.partner', 'VELUN-Partner')}` : ''}
          {mitTag ? ` · ${t('tk.tag_n', 'Tag {n}', { n })}` : ''}
        </Schrift>
      ))}
    </Karte>
  )
}
