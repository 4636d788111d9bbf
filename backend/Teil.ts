import type { Hono } from 'hono'
import type { html } from 'hono/html'
import type { Dateien } from './lager/lager'
import type { Nach } from './trennung'
import type { Ruf, Umgebung } from './umgebung'
import type { Zustand } from './zustand'

/** A subsystem, as it enters itself into the back end. */
export interface Teil<T = unknown> {
  /** They stand in the state under the name that `teile.ts` gives the subsystem. */
  tabellen?: T
  routen?: readonly Hono<Umgebung>[]
  /** What the demo members have done here. Runs once, in a back end that does not know the subsystem yet. */
  demo?: (zustand: Zustand) => void
  /** Does what the clock has made due. Runs every second and after each change, so it finds what is due by `fristen`. */
  faellig?: (zustand: Zustand, dateien: Dateien) => void
  /**
   * What ends here when members part; whatever keeps something between people has to say. `ohne`: nothing, as it asks
   * each time whether it still holds, or goes with what another subsystem ends.
   */
  nach?: Nach | 'ohne'
  /** Its piece of the page for whoever builds or tries the app, with the calls of its forms below `/dev`. */
  entwicklung?: {
    zeigen?: (c: Ruf) => ReturnType<typeof html> | '' | false
    routen?: Hono<Umgebung>
  }
}
