import type { PushDaten } from '@/shell/pushDaten'

/** What came with a notification, each value as a text; the push service may have made numbers of some. */
export function pushDaten(roh: unknown): PushDaten {
  const felder = Object.entries(typeof roh === 'object' && roh ? roh : {})
  const texte = felder.flatMap(([name, wert]) =>
    typeof wert === 'string' || typeof wert === 'number' ? [[name, String(wert)]] : [],
  )
  return { art: '', ...Object.fromEntries(texte) }
}
