/** Browsers don't tell how somebody is on their way. */
export const aktivitaet = (): string | undefined => undefined

export const aktivitaetStarten = async (_fragen: boolean): Promise<boolean> => false

export const aktivitaetStoppen = async (): Promise<void> => undefined
