import type { Messprobe } from './messprobe'

/** Whether a weak line makes the own picture smaller, or takes it away; with how many looks in a row said so. */
export interface NurTonStand {
  /** The sound alone goes out. */
  an: boolean
  spar: boolean
  schlecht: number
  gut: number
  sparSchlecht: number
  sparGut: number
}

export const GUTES_NETZ: NurTonStand = {
  an: false,
  spar: false,
  schlecht: 0,
  gut: 0,
  sparSchlecht: 0,
  sparGut: 0,
}

/** Takes the picture away only when looks in a row are bad, and gives it back as slowly. */
export function nurTon(bisher: NurTonStand, probe: Messprobe): NurTonStand {
  const schlecht = istSchlecht(probe)
  const schwach = schlecht || istSchwach(probe)
  const stand = {
    ...bisher,
    schlecht: schlecht ? bisher.schlecht + 1 : 0,
    gut: schlecht ? 0 : bisher.gut + 1,
    sparSchlecht: schwach ? bisher.sparSchlecht + 1 : 0,
    sparGut: !schwach && istGut(probe) ? bisher.sparGut + 1 : 0,
  }
  if (!stand.an && stand.schlecht >= 4) return { ...stand, an: true, spar: true }
  if (stand.an) return stand.gut >= 4 ? { ...stand, an: false, spar: true, sparGut: 0 } : stand
  if (!stand.spar) return { ...stand, spar: stand.sparSchlecht >= 2 }
  return { ...stand, spar: stand.sparGut < 3 }
}

const zwischen = (wert: number, bis: number) => wert > 0 && wert < bis

const istSchlecht = ({ verfuegbar, verlust, rtt, verlustBild }: Messprobe) =>
  zwischen(verfuegbar, 120_000) || verlust > 0.15 || rtt > 1 || verlustBild > 0.25

const istSchwach = (probe: Messprobe) =>
  probe.verlustBild > 0.03 ||
  probe.dFreezes >= 1 ||
  probe.dPli >= 4 ||
  probe.dBandS >= 1.5 ||
  probe.tonVerdeckt > 0.03 ||
  probe.dCpuS >= 1 ||
  zwischen(probe.verfuegbar, 400_000) ||
  probe.verlust > 0.04 ||
  probe.rtt > 0.45

const istGut = ({ verlust, verlustBild, dFreezes, tonVerdeckt }: Messprobe) =>
  verlust < 0.02 && verlustBild < 0.02 && dFreezes === 0 && tonVerdeckt <= 0.01
