import type { Gesagtes } from '@/platform/ton/aufnehmen'

/** From 0 at 60 decibels below the loudest to 1. */
export const lautstaerke = (dezibel: number): number => Math.min(1, Math.max(0, (dezibel + 60) / 60))

/** Long and loud enough to be words. */
export const hoerbar = ({ sekunden, spitze }: Gesagtes): boolean =>
  sekunden >= 1 && lautstaerke(spitze) >= 0.05
