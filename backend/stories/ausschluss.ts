import type { Ausschluss } from './typen'

/** Two accounts become one: whom either has kept out stays out, until the member chooses anew. */
export function strenger(bleibt: Ausschluss, geht: Ausschluss): void {
  const beide = [bleibt, geht]
  const draussen = beide.flatMap(({ modus, ausser, draussen = {} }) =>
    Object.keys(modus === 'ausser' ? { ...draussen, ...ausser } : draussen),
  )
  const [erste, zweite = erste] = beide.flatMap(({ modus, nur }) => (modus === 'nur' ? [nur] : []))
  Object.assign(bleibt.ausser, geht.ausser)
  bleibt.draussen = Object.fromEntries(draussen.map((wer) => [wer, true]))
  if (erste) {
    bleibt.modus = 'nur'
    bleibt.nur = Object.fromEntries(Object.entries(erste).filter(([wer]) => zweite && wer in zweite))
  } else if (geht.modus === 'ausser') bleibt.modus = 'ausser'
}
