import { useEinfach } from '../einfach/einfach'
import { promoterReiter } from '../konto/ansicht'
import { useKonto } from '../konto/KontoProvider'
import { useFunktionen } from '../konto/useFunktionen'
import { KAMERA_STEHT } from './kameraSteht'
import { type Plan, reiterPlan } from './reiterPlan'

export function useReiterPlan(): Plan {
  const { me } = useKonto()
  const { an } = useFunktionen()
  const plan = reiterPlan({
    einfach: useEinfach(),
    chatKonto: me?.nur_chat === true,
    plusAn: an('stories') || an('erlebnisse') || an('kunden_raeume'),
    statusAn: an('gratis_chat') && an('stories'),
    promoterAn: promoterReiter(me),
    mehrAn: an('leiste_mehr'),
  })
  return { ...plan, sichtbar: plan.sichtbar.filter((reiter) => KAMERA_STEHT || reiter !== 'kamerareiter') }
}
