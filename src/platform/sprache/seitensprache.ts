/** On a phone the screen reader keeps to the phone's own language. */
export const seitenspracheSetzen = (_code: string): void => undefined
