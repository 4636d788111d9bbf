/** A phone's camera reads codes by itself. */
export const qrLeserBereiten = async (): Promise<void> => undefined
