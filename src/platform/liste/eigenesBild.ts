/** A phone paints beside what it works on. */
export const eigenesBild = (tun: () => void): void => tun()
