export const FINGERABDRUCK_MOEGLICH = false

/** A browser has no store that only a finger opens. */
export const fingerabdruckDa = async (): Promise<boolean> => false

export const fingerabdruckPruefen = async (_text: string, _abbrechen: string): Promise<boolean> => false

export const sperreDa = async (): Promise<boolean | undefined> => undefined

export const sperrePruefen = async (_text: string, _abbrechen: string): Promise<boolean> => false
