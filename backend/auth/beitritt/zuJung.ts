import { MINDESTALTER } from '../../../src/shell/grenzen'
import { Abweisung } from '../../Abweisung'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'

/** The day on which somebody born then is of age; nothing once it has come. */
export function volljaehrigAb(geburtsdatum: string): string | undefined {
  const tag = `${Number(geburtsdatum.slice(0, 4)) + MINDESTALTER}${geburtsdatum.slice(4)}`
  return Date.parse(tag) > jetzt() ? tag : undefined
}

export const zuJung = (ab: string) =>
  new Abweisung(
    400,
    t('abw.zu_jung', 'VELUN ist ab 18. Ab dem {tag} bist du willkommen.', {
      tag: ab.split('-').reverse().join('.'),
    }),
  )

/** Ends the call of whoever has said that they are too young: what they say next changes nothing until that birthday. */
export function alterPruefen({ zu_bis }: Pick<Mitglied, 'zu_bis'>): void {
  if (zu_bis && Date.parse(zu_bis) > jetzt()) throw zuJung(zu_bis)
}
