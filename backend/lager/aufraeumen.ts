import { readdirSync, rmSync } from 'node:fs'
import { join } from 'node:path'

/**
 * What members store has such a name (`neueId`). The rest no record names: the key, and what is drawn when first
 * asked for.
 */
const GESPEICHERT = /^[\w-]{12}$/

/**
 * Deletes files that a crash has left without a record: nobody could delete them any more. Whatever stands anywhere in
 * the state is kept, also where its table doesn't say that it names files.
 */
export function dateienAufraeumen(ablage: string, zustand: object): void {
  const uebrig = new Set(
    readdirSync(ablage).filter((name) => GESPEICHERT.test(name) || name.endsWith('.neu')),
  )
  const behalten = (was: unknown): void => {
    if (typeof was === 'string') uebrig.delete(was)
    if (typeof was !== 'object' || was === null) return
    for (const [name, teil] of Object.entries(was)) {
      uebrig.delete(name)
      behalten(teil)
    }
  }
  behalten(zustand)
  for (const name of uebrig) rmSync(join(ablage, name))
}
