const RUHE_MS = 1_800_000

let ruhe = { token: '', bis: 0 }

/** Whoever shares nothing is left alone for half an hour, unless they begin to share on this device. */
export const ruhen = (token: string): void => {
  ruhe = { token, bis: Date.now() + RUHE_MS }
}

export const ruht = (token: string): boolean => ruhe.token === token && Date.now() < ruhe.bis

export const ruheBeenden = (): void => {
  ruhe.bis = 0
}
