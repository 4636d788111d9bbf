import { useIsFocused } from 'expo-router'
import type { ReactNode } from 'react'
import { Vorrang } from '@/shell/kit/blatt/Vorrang'
import { Anrufgrund } from './Anrufgrund'

/** The screen of a call that the member is in: nothing that was open before, or comes by itself, covers its buttons. */
export const Anrufschirm = ({ children }: { children: ReactNode }) => (
  <Vorrang rang="anruf" an={useIsFocused()}>
    <Anrufgrund role="main">{children}</Anrufgrund>
  </Vorrang>
)
