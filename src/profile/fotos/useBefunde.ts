import { useCallback, useState } from 'react'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { t } from '@/shell/texte'
import type { Befund } from './fotos'

/** What is known of each photo beyond the list, gathered while the screen lives. */
export function useBefunde() {
  const [befunde, setBefunde] = useState<Record<string, Befund>>({})

  const merken = useCallback(
    (id: string, befund: Befund) => setBefunde((bisher) => ({ ...bisher, [id]: befund })),
    [],
  )

  async function pimoFragen(id: string) {
    merken(id, { schaut: true })
    const befund = await api<Befund>(pfad`/me/pimo/foto/${id}/feedback`, 'POST').catch(alsBefund)
    // By now there may be another picture in its place.
    setBefunde((bisher) => (bisher[id]?.schaut ? { ...bisher, [id]: befund } : bisher))
  }

  return { befunde, merken, pimoFragen }
}

const alsBefund = ({ status, message }: ApiFehler): Befund => ({
  fehler:
    status === 403
      ? t('js.coach_ki', 'Der Coach braucht die KI-Einwilligung — unter Konto → Einwilligungen.')
      : message,
})
