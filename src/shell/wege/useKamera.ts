import { useEinfach } from '../einfach/einfach'
import { useFunktionen } from '../konto/useFunktionen'
import { kameraOeffnen } from './kameraOeffnen'

/** Opens the camera, for one person where one is given; undefined for members without it. */
export function useKamera(): typeof kameraOeffnen | undefined {
  const { an } = useFunktionen()
  const einfach = useEinfach()
  return an('gratis_chat') && !einfach ? kameraOeffnen : undefined
}
