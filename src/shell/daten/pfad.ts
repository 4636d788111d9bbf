/** `pfad\`/me/chats/${id}\``: a REST path in which no value can leave its place. */
export const pfad = (teile: TemplateStringsArray, ...werte: (string | number)[]): string =>
  String.raw({ raw: teile }, ...werte.map(kodiert))

function kodiert(wert: string | number): string {
  const text = encodeURIComponent(wert)
  // Dots stay unencoded, and even as "%2E" a URL parser would walk up the path with them.
  return text === '.' || text === '..' ? text.replaceAll('.', '%252E') : text
}
