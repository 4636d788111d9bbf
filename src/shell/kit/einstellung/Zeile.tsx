import type { IconName } from '../Icon'
import { Einstellung } from './Einstellung'

interface Props {
  label: string
  wert?: string | null
  onPress: () => void
  icon?: IconName
  hinweis?: string
  letzte?: boolean
}

/** The setting whose value a sheet offers: without one it asks to choose. */
export const Zeile = ({ label, hinweis, wert, ...rest }: Props) => (
  <Einstellung titel={label} unter={hinweis} wert={wert ?? ''} {...rest} />
)
