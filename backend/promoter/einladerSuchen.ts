import type { CodeArt, EinladerTreffer } from '../../src/promoter/typen'
import { falten } from '../../src/shell/schreibweise/falten'
import { mitNummer } from '../auth/nummer/mitNummer'
import { nummerLesen } from '../auth/nummer/nummer'
import { blockiert } from '../chats/chat'
import { ueberNummerFindbar } from '../friends/suchen'
import { geht, verstecktVor } from '../friends/zeigen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import { jeMitglied } from '../mitglieder/jeMitglied'
import type { Zustand } from '../zustand'
import { codeInhaber, suchcode } from './codes'

const MIN_ZEICHEN = 3
const HOECHSTENS = 8

interface Wo {
  /** Names are looked for there alone. */
  land?: string
  /** Where a number without a country code belongs. */
  heimat?: string
  /** Who asks, where they have an account already. */
  ich?: Mitglied
}

/**
 * The members whom a stranger may mean: by a whole code or a whole number, or by the beginning of the
 * name or the @name, where the member lets others find them.
 */
export function einladerSuchen(zustand: Zustand, text: string, { land, heimat, ich }: Wo): EinladerTreffer[] {
  const gesucht = falten(text.trim().replace(/^@/, ''))
  if (gesucht.length < MIN_ZEICHEN) return []

  const treffer = (mitglied: Mitglied, art: CodeArt, code: string): EinladerTreffer => ({
    art,
    code,
    vorname: mitglied.konto.display_name,
    benutzername: mitAtName(mitglied),
  })
  const getrennt = ({ id }: Mitglied) =>
    geht(zustand, id) || (ich !== undefined && blockiert(zustand, ich.id, id))
  const gefunden = (mitglied: Mitglied) => treffer(mitglied, 'f', suchcode(zustand, mitglied.id))

  const mitCode = (['f', 'p'] as const).flatMap((art) => {
    const mitglied = codeInhaber(zustand, art, gesucht)
    return mitglied && !getrennt(mitglied) ? [treffer(mitglied, art, gesucht.toUpperCase())] : []
  })
  if (mitCode.length) return mitCode

  const nummer = nummerIn(text, heimat)
  const mitglied = nummer && mitNummer(zustand, nummer)
  if (mitglied) return ueberNummerFindbar(mitglied) && !getrennt(mitglied) ? [gefunden(mitglied)] : []

  return Object.keys(nurLesen(zustand.mitglieder))
    .filter((id) => namen(zustand, id).some((name) => name.startsWith(gesucht)) && !verstecktVor(zustand, id))
    .flatMap((id) => zustand.mitglieder[id] ?? [])
    .filter((wer) => (!land || wer.konto.country === land) && !getrennt(wer))
    .slice(0, HOECHSTENS)
    .map(gefunden)
}

const namen = jeMitglied(({ mitglieder }, id) => {
  const { [id]: mitglied } = nurLesen(mitglieder)
  return mitglied
    ? [mitNamen(mitglied), mitAtName(mitglied)].flatMap((name) => (name ? [falten(name)] : []))
    : []
})

/** The @name and the name, where the member lets others find them by it. */
const mitAtName = ({ benutzername, findbar_benutzername }: NurLesbar<Mitglied>) =>
  findbar_benutzername === false ? undefined : benutzername
const mitNamen = ({ konto, findbar_name }: NurLesbar<Mitglied>) =>
  findbar_name === false ? undefined : konto.display_name

/** The number, when the text is a whole one. */
export function nummerIn(text: string, land?: string): string | undefined {
  try {
    return nummerLesen(text, land)
  } catch {
    return undefined
  }
}
