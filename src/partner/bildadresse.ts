import { adresse } from '@/shell/daten/adresse'

/** Where a picture or a film of a business lies: anywhere on the web, else on the back end. All may see it. */
export const bildadresse = (weg: string): string => (/^https?:/i.test(weg) ? weg : adresse(weg))
