/** In a browser the Tab key must pass it by as well. */
export const unterSchicht = (inert: boolean): object => ({ inert })
