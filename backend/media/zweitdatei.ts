import { neueId } from '../kennung'
import type { Ruf } from '../umgebung'

/**
 * The same file under a name of its own, so that either goes at its own time. What comes with the program, such as the
 * demo members' voices, is no file of the state and never goes: it keeps its name.
 */
export function zweitdatei(c: Ruf, name: string): string {
  const neu = neueId()
  return c.get('lager').dateien.verdoppeln(name, neu) ? neu : name
}
