import type { ChatLive } from '@/map/typen'
import { darfOrten, stelle } from '@/platform/standort/stelle'
import { hintergrundPruefen } from './hintergrund'
import { laufendeLaden, stelleMelden } from './laufende'

/** So long the list of the running shares holds. */
const FRISCH_MS = 300_000

let liste: readonly ChatLive[] | undefined
let geladen = 0
/** Rises as the list is forgotten: an answer still on its way is of the past. */
let stand = 0

/** A share has begun or ended, or somebody else has signed in. */
export function liveNeuLaden(): void {
  liste = undefined
  stand++
}

/** Tells every running share where the device is. Without one nobody looks where that is. */
export async function liveMelden(): Promise<void> {
  const meine = await laufende()
  if (!meine?.length || !(await darfOrten(false).catch(() => false))) return
  const da = await stelle().catch(() => undefined)
  if (!da || liste !== meine) return
  const weiter = await stelleMelden(meine, da)
  if (liste === meine) liste = weiter
}

async function laufende(): Promise<readonly ChatLive[] | undefined> {
  if (liste && Date.now() - geladen < FRISCH_MS) return liste
  const dieser = stand
  const neue = await laufendeLaden()
  if (dieser !== stand) return undefined
  if (!neue) return liste
  liste = neue
  geladen = Date.now()
  await hintergrundPruefen(neue)
  return neue
}
