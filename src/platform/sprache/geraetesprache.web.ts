// Asking `Intl` would have the browser load its whole table of languages first.
export const geraetesprache = (): string => navigator.language || 'de'
