import type { Netz } from './netz'

interface Grenze {
  /** Bits a second. */
  maxBitrate: number
  scaleResolutionDownBy: number
  maxFramerate: number
}

/** What the own picture may take of the line. */
export function grenze(netz: Netz, personen = 2, spar = false): Grenze {
  const zuZweit = personen <= 2
  if (spar) return zuZweit ? masse(400, 1.5, 24) : masse(150, 4, 15)
  const mobil = netz === 'mobil'
  if (zuZweit) return masse(mobil ? 700 : netz === 'wlan' ? 1000 : 800, 1, 30)
  if (personen === 3) return mobil ? masse(400, 2, 24) : masse(700, 1.3333, 30)
  return mobil ? masse(300, 2, 20) : masse(500, 2, 24)
}

const masse = (kbps: number, scaleResolutionDownBy: number, maxFramerate: number): Grenze => ({
  maxBitrate: kbps * 1000,
  scaleResolutionDownBy,
  maxFramerate,
})
