/** The website's host, as members read it. */
export const website = (adresse: string): string => adresse.replace(/^https?:\/\/(www\.)?/, '')
