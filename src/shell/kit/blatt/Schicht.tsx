import type { ReactNode } from 'react'
import { Modal } from 'react-native'

interface Props {
  offen?: boolean
  /** For the screen reader. */
  name?: string
  /** Asked for by the back key or Escape. */
  onZu: () => void
  children: ReactNode
}

/** A see-through layer above the screen, which reaches behind the system's bars. */
export const Schicht = ({ offen = true, name, onZu, children }: Props) => (
  <Modal
    visible={offen}
    aria-label={name}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
    onRequestClose={onZu}
  >
    {children}
  </Modal>
)
