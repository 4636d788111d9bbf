/** On a phone the app has one window. */
export const anderswoGeaendert = (_schluessel: string, _melden: () => void) => (): void => undefined
