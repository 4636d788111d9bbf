import type { Anfrage } from './umgebung'

/** The website's address, whose links lead into the app. In development the app listens one port below. */
export function websiteAdresse(c: Anfrage): string {
  const { protocol, hostname, port } = new URL(c.req.url)
  return process.env.WEBSITE ?? `${protocol}//${hostname}${port && `:${Number(port) - 1}`}`
}
