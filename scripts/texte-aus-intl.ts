/**
 * Writes the country names and short weekdays of every language, as this Node knows them:
 * `npx tsx scripts/texte-aus-intl.ts`, then `npx biome check --write src/texts`.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { SPRACHEN } from '../src/texts/sprachen'

/** ISO 3166-1 alpha-2, and Kosovo. */
const LAENDER = `
AT CH DE FR IT LI
AD AE AF AG AI AL AM AO AQ AR AS AU AW AX AZ BA BB BD BE BF BG BH BI BJ BL BM BN BO BQ BR BS BT BV BW BY BZ
CA CC CD CF CG CI CK CL CM CN CO CR CU CV CW CX CY CZ DJ DK DM DO DZ EC EE EG EH ER ES ET FI FJ FK FM FO
GA GB GD GE GF GG GH GI GL GM GN GP GQ GR GS GT GU GW GY HK HM HN HR HT HU ID IE IL IM IN IO IQ IR IS
JE JM JO JP KE KG KH KI KM KN KP KR KW KY KZ LA LB LC LK LR LS LT LU LV LY
MA MC MD ME MF MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW MX MY MZ NA NC NE NF NG NI NL NO NP NR NU NZ
OM PA PE PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW SA SB SC SD SE SG SH SI SJ SK SL SM SN SO SR SS
ST SV SX SY SZ TC TD TF TG TH TJ TK TL TM TN TO TR TT TV TW TZ UA UG UM US UY UZ VA VC VE VG VI VN VU
WF WS XK YE YT ZA ZM ZW
`
  .trim()
  .split(/\s+/)

const MONTAG = Date.UTC(2024, 0, 1)
const TAG = 24 * 60 * 60 * 1000

function schreiben(code: string, name: string, zeilen: [string, string | undefined][]) {
  const ordner = new URL(`../src/texts/${code}/`, import.meta.url)
  mkdirSync(ordner, { recursive: true })
  const inhalt = JSON.stringify(Object.fromEntries(zeilen), null, 2)
  writeFileSync(
    new URL(`${name}.ts`, ordner),
    `// Written by scripts/texte-aus-intl.ts.\nexport const ${name} = ${inhalt}\n`,
  )
}

for (const { code, locale } of SPRACHEN) {
  const land = new Intl.DisplayNames(locale, { type: 'region' })
  const tag = new Intl.DateTimeFormat(locale, { weekday: 'short', timeZone: 'UTC' })
  schreiben(
    code,
    'laender',
    LAENDER.map((kuerzel) => [kuerzel, land.of(kuerzel)]),
  )
  schreiben(
    code,
    'wochentage',
    Array.from({ length: 7 }, (_, nummer) => [`wt_${nummer}`, tag.format(MONTAG + nummer * TAG)]),
  )
}
