/** The development back end listens one port above the page's own. */
export function adresseFinden(): string {
  const { protocol, hostname, port } = window.location
  return `${protocol}//${hostname}:${Number(port || 80) + 1}`
}
