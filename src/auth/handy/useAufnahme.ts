import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { tippgeberLesen, tippgeberMerken } from '@/promoter/tippgeber'
import { useParameter } from '@/shell/useParameter'
import { vorbereiten } from './aufgabe'
import { telefonStand } from './telefonStand'

type Einladungslink = { p?: string; f?: string; k?: string; fr?: string }

/** Whether new people may join by phone, asked with the invitation of the link or of this device. */
export function useAufnahme() {
  const { p, f, k, fr } = useParameter<Einladungslink>()
  const [geoeffnet, setGeoeffnet] = useState(false)

  const { data } = useQuery({
    queryKey: ['aufnahme', p, f, k, fr],
    queryFn: async () => {
      tippgeberMerken({ p, f, k, fr })
      const tippgeber = await tippgeberLesen()
      const stand = await telefonStand(tippgeber)
      if (stand.offen) vorbereiten()
      return { ...stand, eingeladen: tippgeber !== null }
    },
    refetchOnMount: 'always',
  })

  function oeffnen() {
    setGeoeffnet(true)
    vorbereiten()
  }

  return {
    /** Only the invited may join, so a notice takes the form's place. Closed to all, it stays: members need it. */
    zu: !geoeffnet && data?.offen === false && Boolean(data.zu_text),
    eingeladen: data?.eingeladen === true,
    whatsapp: data?.wa_umgekehrt === true,
    oeffnen,
  }
}
