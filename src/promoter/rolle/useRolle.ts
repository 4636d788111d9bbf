import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import { promoterReiter } from '@/shell/konto/ansicht'
import { useKonto } from '@/shell/konto/KontoProvider'
import type { Rolle } from './typen'

const WEG = '/me/rolle'

export const rolleLesen = (rolle: Rolle) => mitLeerem(rolle, { schritte: [] })

type GanzeRolle = ReturnType<typeof rolleLesen>

/** The next step is done on the website, or by the team. */
const WARTET_MS = 60_000

/** What the account is; `unterwegs` while the member applies on the website. Where it has changed elsewhere, such as by an approval, the tab bar follows. */
export function useRolle(unterwegs = false) {
  const { me, laden } = useKonto()
  return useDaten<GanzeRolle>(WEG, {
    alle: (rolle) =>
      unterwegs || rolle?.promoter === 'antrag_offen' || rolle?.antrag_vorgemerkt ? WARTET_MS : undefined,
    laden: async () => {
      const rolle = rolleLesen(await api<Rolle>(WEG))
      if (me && rolle.promoter_tab !== (promoterReiter(me) && !me.nur_chat)) await laden()
      return rolle
    },
  })
}
