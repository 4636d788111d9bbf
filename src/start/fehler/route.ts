let offen = ''

/** Which screen is open, for reports: its pattern, as an address may say more. */
export const offeneRoute = {
  lesen: () => offen,
  merken(neu: string) {
    offen = neu.slice(0, 300)
  },
}
