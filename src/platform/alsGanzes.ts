/** A phone's screen reader reads all that a pressable box holds by itself. */
export const alsGanzes = (_kennung: string): object => ({})
