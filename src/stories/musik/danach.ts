interface Stueck {
  id: string
  titel: string
}

/** What the next tap chooses: the tracks in their order, then none. */
export const danach = (liste: readonly Stueck[], id: string): string =>
  liste[liste.findIndex((eines) => eines.id === id) + 1]?.id ?? ''
