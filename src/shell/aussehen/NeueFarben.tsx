import { Fragment, type ReactNode, use } from 'react'
import { ThemaCtx } from './ThemaCtx'

/**
 * Around each screen of a navigator: new colours mount the screen anew, so that it keeps no old one, while
 * the navigator stays and with it the way back.
 */
export function NeueFarben({ children }: { children: ReactNode }) {
  const { hell, akzent } = use(ThemaCtx)
  return <Fragment key={`${hell}${akzent}`}>{children}</Fragment>
}
