import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { ProfilDaten } from '../typen'

/** Leads to what the member wishes for in a partner. */
export function WuenscheZeile({ praeferenzen = {} }: Pick<ProfilDaten, 'praeferenzen'>) {
  const gehen = useGehen()
  const n = Object.keys(praeferenzen).length
  return (
    <Zeile
      label={t('app.partner_geschuetzt', 'Partnerwünsche & geschützter Bereich')}
      hinweis={t('app.partner_geschuetzt_t', 'Muss / Bevorzugt / Egal · verschlüsselt, nie an KI')}
      wert={n ? t('app.n_gesetzt', '{n} gesetzt', { n }) : undefined}
      onPress={() => gehen('/partner')}
    />
  )
}
