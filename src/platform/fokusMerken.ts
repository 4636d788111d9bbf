/** A phone's own screen reader keeps its place. */
export const fokusMerken = () => (): void => undefined
