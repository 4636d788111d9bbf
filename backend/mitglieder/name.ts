import { NAME_MAX } from '../../src/shell/grenzen'
import { Abweisung } from '../Abweisung'
import { text } from '../lesen'
import { t, type Uebersetzt } from '../texte'

/** They turn the writing around, or leave room where nothing is. */
const STOERENDES = /[\p{Cc}\p{Bidi_Control}\u2800]/gu
const UNSICHTBAR = /\p{Default_Ignorable_Code_Point}/gu

/** Our own name, also in letters of other scripts that look like it, or with something between them. */
const WIR = /[vνѵⅴᴠ][eеεєᴇ3][lιіӏʟ1i|][uυսцᴜμ][nνпηոᴎɴ]/
const TEAM = /^(das)?team$/

/** "www.ich.ch", "ich@mail.ch", and more digits than a year has; "Dr.Meier" and "J.R." are names. */
const LINK = /[@/]|\bwww\b|[\p{L}\p{N}]\.(\p{Ll}{2,}|\p{Lu}{2,})(?!\p{L})/u
const NUMMER = /(\p{N}\P{L}*){6}/u

/** What a person is called. Strangers read it where nothing else of them shows, so it leads nowhere. */
export function personennameLesen(...[wert, ...regeln]: Parameters<typeof nameLesen>): string {
  const name = nameLesen(wert, ...regeln)
  if (LINK.test(name) || NUMMER.test(name)) {
    throw new Abweisung(400, t('abw.name_link', 'Bitte nimm einen Namen ohne Links und Nummern.'))
  }
  return name
}

/** What people and groups call themselves, as others will read it. */
export function nameLesen(
  wert: unknown,
  leer: Uebersetzt = t('abw.name_leer', 'Wie dürfen dich andere nennen?'),
  hoechstens = NAME_MAX,
): string {
  const name = text(wert).normalize('NFC').replace(STOERENDES, '').replace(/\s+/g, ' ').trim()
  if (!/[\p{L}\p{N}]/u.test(name.replace(UNSICHTBAR, ''))) throw new Abweisung(400, leer)
  const buchstaben = name
    .normalize('NFKD')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}|]/gu, '')
  if (WIR.test(buchstaben) || TEAM.test(buchstaben)) {
    throw new Abweisung(
      400,
      t('abw.name_team', 'So heisst hier nur das Team. Bitte nimm einen anderen Namen.'),
    )
  }
  return name.slice(0, hoechstens).trim()
}
