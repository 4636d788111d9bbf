import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Erlebnis } from '../typen'

/** How people who don't know each other meet safely. */
export const Sicherheit = ({ e: { sicherheit = [] } }: { e: Erlebnis }) => (
  <Faltkarte
    name="sicherheit"
    titel={t('ui.e_sicherheit', 'Sicher unterwegs')}
    icon="shield-checkmark"
    stand={sicherheit.map((regel, i) => t(`ui.s${i + 1}`, regel)).join(' · ')}
  >
    {sicherheit.map((regel, i) => (
      <Schrift key={regel}>✓ {t(`ui.s${i + 1}`, regel)}</Schrift>
    ))}
  </Faltkarte>
)
