import type { ReactNode } from 'react'
import { Modal } from 'react-native'

interface Props {
  offen?: boolean
  /** Asked for by the back key or Escape. */
  onZu: () => void
  children: ReactNode
}

/** A see-through layer above the screen, which reaches behind the system's bars. */
export const Schicht = ({ offen = true, onZu, children }: Props) => (
  <Modal
    visible={offen}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
    onRequestClose={onZu}
  >
    {children}
  </Modal>
)
