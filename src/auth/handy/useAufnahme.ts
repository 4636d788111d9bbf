import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { einladerName } from '@/promoter/einladerName'
import { tippgeberLesen, tippgeberMerken } from '@/promoter/tippgeber'
import { useParameter } from '@/shell/useParameter'
import { vorbereiten } from './aufgabe'
import { telefonStand } from './telefonStand'

/** An invitation, as links carry it. `konto`: the person has an account, and only wants to sign in. */
type Parameter = { p?: string; f?: string; k?: string; fr?: string; konto?: string }

/** Whether new people may join by phone, asked with the invitation of the link or of this device. */
export function useAufnahme() {
  const { p, f, k, fr, konto } = useParameter<Parameter>()
  const [geoeffnet, setGeoeffnet] = useState(false)

  const { data } = useQuery({
    queryKey: ['aufnahme', p, f, k, fr],
    queryFn: async () => {
      tippgeberMerken({ p, f, k, fr })
      const tippgeber = await tippgeberLesen()
      const stand = await telefonStand(tippgeber)
      if (stand.offen) vorbereiten()
      const einlader = tippgeber && !stand.offen ? await einladerName(tippgeber).catch(() => '') : ''
      return { ...stand, einlader }
    },
    refetchOnMount: 'always',
  })

  function oeffnen() {
    setGeoeffnet(true)
    vorbereiten()
  }

  const zu = !geoeffnet && !konto && data?.offen === false
  return {
    /** Only the invited may join, so a notice takes the form's place. */
    nurEingeladene: zu && Boolean(data.zu_text),
    /** Nobody may: members find their ways in on the screen for those. */
    zuFuerAlle: zu && !data.zu_text,
    /** A new person joins by e-mail alone, also where a member is sent here to sign in. */
    nurEmail: data?.offen === false && !data.zu_text,
    /** Who invited the person without opening the door. */
    einlader: data?.einlader ?? '',
    whatsapp: data?.wa_umgekehrt === true,
    oeffnen,
  }
}
