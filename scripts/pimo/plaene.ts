/**
 * `tsx scripts/pimo/plaene.ts [FOLDER] [-v]`: asks Pimo to plan what the sentences of a folder like
 * backend/pimo/planer/saetze say, and counts in how many plans day, time, friends and number are right. `-v` also lists
 * what was taken for something else.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { wanduhr } from '../../backend/partner/ortszeit'
import { probe } from '../../backend/probe'
import { uhrStellen } from '../../backend/uhr'
import type { Entwurfkarte, Planvorschlag } from '../../src/pimo/planen/typen'
import { istSprache } from '../../src/texts/sprachen'

/** A Tuesday, at ten in the morning in Switzerland. */
const GESAGT = '2027-06-01T08:00:00Z'
const FREUNDE = ['Mia', 'Luca', 'Noah', 'Lea', 'Elif', 'Samuel']

export interface Planbeispiel {
  sprache: string
  satz: string
  /** What is right; of what the sentence leaves open, anything. */
  tag: string
  zeit?: string
  freunde: string[]
  zahl?: number
}

/** Day, time, friends, how many in all, and the sentence; "-" for what it leaves open. */
export function planbeispiele(ordner: string): Planbeispiel[] {
  return readdirSync(ordner)
    .filter((name) => name.endsWith('.tsv'))
    .flatMap((name) =>
      readFileSync(`${ordner}/${name}`, 'utf8')
        .trim()
        .split('\n')
        .map((zeile) => {
          const [tag = '', zeit = '-', freunde = '-', zahl = '-', satz = ''] = zeile.split('\t')
          return {
            ...{ sprache: name.slice(0, -4), satz, tag: `2027-${tag}` },
            ...(zeit !== '-' && { zeit }),
            freunde: freunde === '-' ? [] : freunde.split(' '),
            ...(zahl !== '-' && { zahl: Number(zahl) }),
          }
        }),
    )
}

/** What of each plan is wrong, by what Pimo proposes to a member whose friends bear these names. */
export async function falschVerstanden(beispiele: readonly Planbeispiel[]): Promise<string[][]> {
  const { als, mitglied, zustand } = probe()
  for (const name of FREUNDE) mitglied(name, { konto: { display_name: name } })
  uhrStellen(Date.parse(GESAGT) - Date.now())
  const falsch: string[][] = []
  for (const [i, beispiel] of beispiele.entries()) {
    const ich = `ich${i}`
    mitglied(ich, { konto: { language: istSprache(beispiel.sprache) ? beispiel.sprache : 'de' } })
    Object.assign(zustand.profile[ich] ?? {}, { standort: { wo: { lat: 46.95, lon: 7.44 }, radius_km: 50 } })
    for (const an of FREUNDE)
      zustand.friends.freundschaften[`${ich}-${an}`] = { von: ich, an, seit: 1, eng: [] } as never
    const rufen = als(ich)
    const sagen = async (text: string, plan_id = ''): Promise<Planvorschlag> =>
      (await rufen('POST', '/me/pimo/planen', { text, plan_id })).daten
    let plan = await sagen(beispiel.satz)
    // What to do is not what is measured here.
    if (plan.nachfrage?.was === 'was') plan = await sagen('...', plan.plan_id)
    falsch.push(
      abweichungen(
        plan.karten?.find((eine): eine is Entwurfkarte => eine.art === 'entwurf'),
        beispiel,
      ),
    )
  }
  uhrStellen(0)
  return falsch
}

function abweichungen(entwurf: Entwurfkarte | undefined, { tag, zeit, freunde, zahl }: Planbeispiel) {
  if (!entwurf?.start) return ['kein Tag']
  const start = wanduhr(Date.parse(entwurf.start), 'Europe/Zurich')
  const dabei = [...(entwurf.freunde ?? [])].sort().join(' ')
  return [
    start.startsWith(tag) ? '' : `Tag ${start.slice(5, 10)}`,
    !zeit || start.slice(11, 16) === zeit ? '' : `Zeit ${start.slice(11, 16)}`,
    dabei === [...freunde].sort().join(' ') ? '' : `Leute ${dabei}`,
    !zahl || entwurf.personen === zahl ? '' : `Zahl ${entwurf.personen}`,
  ].filter(Boolean)
}

async function messen(worte: string[]) {
  const [ordner = 'backend/pimo/planer/saetze'] = worte.filter((wort) => wort !== '-v')
  const beispiele = planbeispiele(ordner)
  const falsch = await falschVerstanden(beispiele)
  const gezaehlt: Record<string, Record<string, number>> = {}
  for (const [i, { sprache, satz, ...soll }] of beispiele.entries()) {
    const daran = falsch[i] ?? []
    const bisher = gezaehlt[sprache] ?? {}
    const dazu = (was: string, um: boolean) => ({ [was]: (bisher[was] ?? 0) + Number(um) })
    const hat = (was: string) => daran.some((eines) => eines.startsWith(was))
    gezaehlt[sprache] = {
      ...dazu('alle', true),
      ...dazu('richtig', !daran.length),
      ...dazu('Tag', !hat('Tag') && !hat('kein')),
      ...dazu('Zeit', !hat('Zeit') && !hat('kein')),
      ...dazu('Leute', !hat('Leute') && !hat('kein')),
      ...dazu('Zahl', !hat('Zahl') && !hat('kein')),
    }
    if (daran.length && worte.includes('-v'))
      console.log(sprache, `| ${satz} |`, daran.join(', '), '| soll', JSON.stringify(soll))
  }
  console.table(gezaehlt)
}

if (require.main === module) void messen(process.argv.slice(2))
