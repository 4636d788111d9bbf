import { F } from '../../thema'
import { Icon } from '../Icon'

/** Whether a row of a list is chosen. */
export const Auswahlkreis = ({ an, farbe = F.korallText }: { an: boolean; farbe?: string }) => (
  <Icon name={an ? 'checkmark-circle' : 'ellipse-outline'} size={26} color={an ? farbe : F.nebel} />
)
