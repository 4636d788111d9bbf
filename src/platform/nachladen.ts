/** A phone has every screen's code from the start. */
export const geduldigNachladen = (): void => undefined
