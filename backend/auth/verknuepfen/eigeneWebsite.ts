import type { Anfrage } from '../../umgebung'

/** The address under which browsers see the pages that the back end itself serves. */
export const eigeneWebsite = (c: Anfrage): string => process.env.WEBSITE ?? new URL(c.req.url).origin
