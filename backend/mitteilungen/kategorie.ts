import { KATEGORIEN } from '../../src/texts/kennungen/benachrichtigungen'

type Kategorie = (typeof KATEGORIEN)[number]

/** Kinds that bear another name than the switch that they belong to. */
const ANDERE: Record<string, Kategorie> = {
  anrufplan: 'anruf',
  freund: 'match',
  buchung: 'erlebnis',
  kundenraum: 'raum_chat',
}

/** The switch that decides about this kind of notification; what has none always goes out, such as a sign-in. */
export function kategorieVon(art: string): Kategorie | undefined {
  const [stamm = ''] = art.split('.')
  return ANDERE[stamm] ?? KATEGORIEN.find((eine) => eine === stamm)
}
