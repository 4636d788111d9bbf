import type { Ruf } from '../umgebung'

const { WEBSITE, PORT = 8080 } = process.env

/** The address under which browsers see the pages that the back end itself serves. */
export const eigeneWebsite = (c: Ruf): string => WEBSITE ?? new URL(c.req.url).origin

/** The website's address, whose links lead into the app. In development the app listens one port below. */
export function websiteAdresse(c: Ruf): string {
  const { protocol, hostname, port } = new URL(c.req.url)
  return WEBSITE ?? `${protocol}//${hostname}${port && `:${Number(port) - 1}`}`
}

/** The same for mails: who asks for one could name any host, and would find the link's token there. */
export const websiteFuerMails = (): string => WEBSITE ?? `http://localhost:${PORT}`
