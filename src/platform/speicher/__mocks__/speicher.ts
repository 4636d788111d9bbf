const inhalt = new Map<string, string>()

export const lesen = jest.fn(async (schluessel: string) => inhalt.get(schluessel) ?? null)

/** Later than a read that begins at the same time, as on a phone. */
export const schreiben = jest.fn(async (schluessel: string, wert: string) => {
  for (let i = 0; i < 5; i++) await null
  inhalt.set(schluessel, wert)
})

export const loeschen = jest.fn(async (schluessel: string) => void inhalt.delete(schluessel))
