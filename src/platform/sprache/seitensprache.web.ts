/** Tells screen readers in which language to speak, and the browser that there is nothing to translate. */
export const seitenspracheSetzen = (code: string): void => {
  document.documentElement.lang = code
}
