import { PERSONEN_MAX } from '../../../src/shell/grenzen'
import { muster } from './muster'

interface Wieviele {
  /** With the member: "for four", "there are four of us". */
  personen?: number
  /** How many come along without a name: "with my mother". */
  angehoerige: number
  /** What is left to say when. */
  rest: string
}

/** What follows a number that counts no people. */
const MASS = 'uhr|am|pm|mass|tag|woche|stunde|halb|viertelvor|viertelnach|ter|m\\d+'

const ZUSAMMEN = [
  muster('z(\\d+)', `${MASS}|v\\d`),
  muster('wirsind insgesamt? _? N', MASS),
  muster('N insgesamt|person'),
  muster('wir N', MASS),
  muster('fuer N', MASS),
]

/** "Two friends", but not "at eight my sister". */
const ANGEHOERIGE =
  /(?:(?<! (?:um|uhr|an|ab|vor|nach|halb|halbvor|viertelvor|viertelnach|wt\d|kurz\d|t\S+)) [wz]?(\d+)(?: _)?)? v([12])(?! name)(?= |$)/gu

/** For how many people something is, by the meaning of what was said. */
export function wievieleIn(sinn: string): Wieviele {
  let rest = sinn
  let personen = 0
  for (const form of ZUSAMMEN) {
    const [ganz, zahl] = form.exec(rest) ?? []
    if (!ganz) continue
    personen = Math.max(personen, Number(zahl))
    rest = rest.replace(ganz, ' _')
  }
  let angehoerige = 0
  rest = rest.replace(ANGEHOERIGE, (_, zahl, eigene) => {
    angehoerige += Number(zahl ?? eigene)
    return ' _'
  })
  const allein = !personen && muster('allein').test(rest)
  return {
    ...(personen > 0 && personen <= PERSONEN_MAX && { personen }),
    ...(allein && { personen: 1 }),
    ...{ angehoerige, rest },
  }
}
