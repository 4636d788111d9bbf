import type { Href } from 'expo-router'
import type { IconName } from '@/shell/kit/Icon'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { useVerpassteAnrufe } from '@/shell/leiste/chatsZahl'
import { t } from '@/shell/texte'

interface Ziel {
  icon: IconName
  text: string
  ziel: Href
  /** How much waits there. */
  zahl?: number
}

/** Where else the member meets the people of their chats. */
export function useReiterZiele(): Ziel[] {
  const { an } = useFunktionen()
  const verpasst = useVerpassteAnrufe()
  const ziele: (Ziel | false)[] = [
    { icon: 'aperture', text: t('wa.aktuelles', 'Aktuelles'), ziel: '/aktuelles' },
    { icon: 'call', text: t('wa.anrufe', 'Anrufe'), ziel: '/anrufe', zahl: verpasst },
    { icon: 'people-circle', text: t('wa.communitys', 'Communitys'), ziel: '/communitys' },
    an('freunde_karte') && { icon: 'map', text: t('wa.karte', 'Karte'), ziel: '/karte' },
  ]
  return ziele.filter((einer) => einer !== false)
}
