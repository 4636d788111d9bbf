import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { t } from '@/shell/texte'
import { useHier } from '../../hier'
import type { BildProps } from '../../inhalt/Ansicht'
import { Fort, Kachel } from './Kachel'
import { Kachelknopf } from './Kachelknopf'

/** Somebody whom a friend has passed on, and the way to ask for their friendship. */
export function KontaktKarte({ nachricht: { beilage: b, von_mir } }: BildProps) {
  const { melden, auffrischen } = useHier()
  const { tu, laeuft } = useTun(melden)
  // Asking changes no message, so no poll brings it.
  const [eben, setEben] = useState(false)
  if (b?.art !== 'kontakt') return null
  if (b.weg) {
    const text = t('cb.kontakt_weg', 'Dieser Kontakt ist nicht mehr verfügbar.')
    return <Fort vonMir={von_mir} text={`👤 ${text}`} />
  }
  const { user_id, name = '', benutzername } = b
  const status = eben && b.status === 'keins' ? 'angefragt' : b.status
  const gefragt = status === 'angefragt' ? ` · ✓ ${t('cb.kontakt_gefragt', 'Angefragt')}` : ''
  const hinzufuegen = () =>
    tu(async () => {
      await api('/me/freundschaften/anfrage', 'POST', { user_id })
      setEben(true)
      await auffrischen()
    })
  return (
    <Kachel symbol="👤" titel={name} unter={`@${benutzername}${gefragt}`} vonMir={von_mir}>
      {status === 'keins' ? (
        <Kachelknopf
          text={`+ ${t('cb.kontakt_dazu', 'Hinzufügen')}`}
          vonMir={von_mir}
          laeuft={laeuft}
          onPress={hinzufuegen}
        />
      ) : null}
    </Kachel>
  )
}
