/** The language that the device is set to, such as `de-CH`. */
export function geraetesprache(): string {
  try {
    return new Intl.DateTimeFormat().resolvedOptions().locale || 'de'
  } catch {
    return 'de'
  }
}
