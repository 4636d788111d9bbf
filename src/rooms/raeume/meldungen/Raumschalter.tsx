import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Zeilen } from '@/shell/kit/einstellung/Zeilen'
import { t } from '@/shell/texte'

interface Props {
  /** Each room, and whether it is on. */
  raeume: Record<string, boolean>
  laeuft: boolean
  onWechsel: (raum: string, an: boolean) => void
}

/** A switch for each of the member's rooms. */
export const Raumschalter = ({ raeume, laeuft, onWechsel }: Props) => (
  <Zeilen>
    {Object.entries(raeume).map(([raum, an]) => (
      <Einstellung
        key={raum}
        titel={t(`raum.${raum}`, raum)}
        an={an}
        gesperrt={laeuft}
        onWechsel={(neu) => onWechsel(raum, neu)}
      />
    ))}
  </Zeilen>
)
