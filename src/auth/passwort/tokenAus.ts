/** The token in the link that came by mail, or pasted alone. */
export function tokenAus(text: string): string {
  const gefunden = text.match(/[?&]token=([^&\s]+)/)?.[1]
  return gefunden === undefined ? text.trim() : decodeURIComponent(gefunden)
}
