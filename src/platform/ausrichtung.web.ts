/** A browser's window turns as its owner likes. */
export const ausrichtungFestlegen = () => () => undefined
