import { type EffectCallback, useEffect } from 'react'

/** The screen of a test is always in front. */
export const useFokus = (tun: EffectCallback) => useEffect(tun, [tun])
