/** The address of a page of people; today's picks need no mode. */
export function weg(frage: Record<string, string | undefined>, pfad = '/me/fuer-dich'): string {
  const teile = Object.entries(frage).filter(
    ([name, wert]) => wert && !(name === 'modus' && wert === 'vorschlaege'),
  )
  const worte = teile.map(([name, wert]) => `${name}=${encodeURIComponent(wert ?? '')}`)
  return [pfad, worte.join('&')].filter(Boolean).join('?')
}
