const LINK = /^(https?):\/\/([^/\s]+)\/v\/([A-Za-z0-9_-]{20,})$/

/** Where the website is built and tried there is no https. */
const ENTWICKLUNG = /^(localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?$/

const host = (adresse: string): string => adresse.replace(/^(https?:\/\/)?(www\.)?/i, '').toLowerCase()

/** The code in a link by which a computer asks to be signed in; none in a link of any other site's. */
export function verknuepfcode(link: string, website: string): string | undefined {
  const [, schema, woher = '', code] = LINK.exec(link.trim()) ?? []
  const sicher = schema === 'https' || ENTWICKLUNG.test(woher)
  return sicher && host(woher) === host(website) ? code : undefined
}
