import type { Fluss } from '../../src/shell/wibo/typen'

/** Where Pimo stands with a member. */
export interface Wegweiser {
  /** Nobody without one is led. */
  fluss?: Fluss
  schritt: string
  ausgeblendet: boolean
  fertig: boolean
  /** The member has switched Pimo off. */
  aus: boolean
}
