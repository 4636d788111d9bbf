import { type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Modal, type ModalInstance } from 'react-native'
import { fokusMerken } from '@/platform/bedienung'
import { bleibtVerdeckt, useEbene } from '@/platform/schicht/ebene'
import { zurueckInSchicht } from '@/platform/schicht/zurueck'
import { useLaeuft } from '../../aussehen/useLaeuft'
import { useStill } from '../../useStill'
import { schichtOffen } from './offen'
import { KommtVonSelbst, Ruhe } from './VonSelbst'
import { useVorrang } from './Vorrang'

interface Props {
  offen?: boolean
  /** For the screen reader. */
  name?: string
  /** Comes from below, as what fills the screen does. */
  gleitet?: boolean
  /** Asked for by "back" or Escape. It may ask first whether work is to be lost. */
  onZu: () => void
  children: ReactNode
}

/** A layer above the screen, which reaches behind the system's bars. The one opened last lies in front. */
export function Schicht({ offen = true, name, gleitet = false, onZu, children }: Props) {
  const schicht = useRef<ModalInstance>(null)
  const { verdeckt, zuoberst, imSchirm } = useVorrang()
  const still = useStill()
  // A phone that turns dark at sunset must not take it from under the member's finger.
  useLaeuft(offen, true)
  const vonSelbst = use(KommtVonSelbst)
  const vorn = offen && !verdeckt
  useEbene(schicht, { offen, verdeckt, zuoberst })

  useEffect(() => (vorn ? schichtOffen() : undefined), [vorn])
  const zu = useEffectEvent(onZu)
  useEffect(() => (vorn ? zurueckInSchicht(() => zu()) : undefined), [vorn])

  return (
    <Modal
      ref={schicht}
      visible={vorn || (offen && bleibtVerdeckt(imSchirm))}
      aria-label={name}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={gleitet && !still ? 'slide' : 'fade'}
      onRequestClose={verdeckt ? undefined : onZu}
    >
      <Rueckweg />
      {/* What is opened from here, a tap has opened. */}
      <KommtVonSelbst value={false}>{children}</KommtVonSelbst>
      {vonSelbst && vorn ? <Ruhe /> : null}
    </Modal>
  )
}

/** Brings the keyboard back to where the layer was opened. */
function Rueckweg() {
  // As it is drawn: a field inside may take the focus before any effect.
  const [zurueck] = useState(fokusMerken)
  useEffect(() => zurueck, [zurueck])
  return null
}
