import { useSyncExternalStore } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { tempoSetzen } from '@/shell/ton/spieler'

const TEMPI = [1, 1.5, 2]
const SCHLUESSEL = 'velun_sprache_tempo'

/** One speed for all voice messages. */
let tempo = 1
let gelesen = false
const kreis = hoererkreis()

function setzen(neu: number) {
  tempo = neu
  kreis.melden()
}

/** What the device has kept, unless the member has chosen meanwhile. */
async function vomGeraet() {
  if (gelesen) return
  gelesen = true
  const bisher = tempo
  const gemerkt = Number(await lesen(SCHLUESSEL).catch(() => null))
  if (tempo === bisher && TEMPI.includes(gemerkt)) setzen(gemerkt)
}

function hoeren(melden: () => void) {
  vomGeraet()
  return kreis.hoeren(melden)
}

export const useTempo = (): number => useSyncExternalStore(hoeren, () => tempo)

/** On to the next speed, also for what plays right now. */
export function schneller(): void {
  gelesen = true
  setzen(TEMPI[(TEMPI.indexOf(tempo) + 1) % TEMPI.length] ?? 1)
  tempoSetzen(tempo)
  schreiben(SCHLUESSEL, String(tempo)).catch(() => undefined)
}

/** "1,5×" */
export const tempoText = (wie: number): string => `${String(wie).replace('.', ',')}×`
