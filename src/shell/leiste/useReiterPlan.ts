import { useEinfach } from '../einfach/einfach'
import { promoterReiter } from '../konto/ansicht'
import { useKonto } from '../konto/KontoProvider'
import { useFunktionen } from '../konto/useFunktionen'
import { neuWahlen } from './neuWahlen'
import { type Plan, reiterPlan } from './reiterPlan'

export function useReiterPlan(): Plan {
  const { me } = useKonto()
  const { an } = useFunktionen()
  return reiterPlan({
    einfach: useEinfach(),
    chatKonto: me?.nur_chat === true,
    plusAn: (an('stories') || an('erlebnisse') || an('kunden_raeume')) && neuWahlen(an).length > 0,
    statusAn: an('gratis_chat') && an('stories'),
    promoterAn: promoterReiter(me),
    mehrAn: an('leiste_mehr'),
  })
}
