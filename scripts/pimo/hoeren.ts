/**
 * `tsx scripts/pimo/hoeren.ts FOLDER [-v]`: says the sentences of a folder like backend/pimo/gefahr/saetze wherever one
 * talks to Pimo, each as somebody who has said nothing before, and counts who reads where to get help: instead of an
 * answer, or below one. `-v` also lists the cries without it, and the harmless sentences that get nothing else.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { probe } from '../../backend/probe'
import { istSprache } from '../../src/texts/sprachen'

type Sagen = (weg: string, koerper?: object) => Promise<Record<string, unknown>>

interface Nachricht {
  text: string
  rolle?: string
  von?: string
}

/** What Pimo has said since the member did. */
function darauf(alle: unknown): string {
  const nachrichten = alle as Nachricht[]
  const ab = nachrichten.findLastIndex(({ rolle, von }) => (rolle ?? von) === 'du')
  return nachrichten
    .slice(ab + 1)
    .map(({ text }) => text)
    .join('\n\n')
}

const ORTE: Readonly<Record<string, (sagen: Sagen, text: string) => Promise<unknown>>> = {
  planer: async (sagen, text) => (await sagen('/me/pimo/planen', { text })).satz,
  gespraech: async (sagen, text) => {
    await sagen('/me/pimo/gespraech')
    return darauf((await sagen('/me/pimo/gespraech/antwort', { text })).messages)
  },
  faden: async (sagen, text) => darauf((await sagen('/me/pimo-faden/frage', { text })).nachrichten),
  support: async (sagen, text) => (await sagen('/me/support', { text })).antwort,
  coach: async (sagen, frage) => (await sagen('/me/chats/hier/coach', { frage })).rat,
}

const { als, mitglied, gespraech, zustand } = probe()

async function antwortDort(ort: string, language: string, text: string): Promise<string> {
  const wer = `wer${Object.keys(zustand.mitglieder).length}`
  mitglied(wer, { konto: { language: istSprache(language) ? language : 'de' } })
  delete zustand.chats.chats.hier
  Object.assign(gespraech([wer, 'noah'], 'Hoi Noah'), { art: 'match' })
  zustand.chats.chats.hier = { ...zustand.chats.chats[`${wer}-noah`], id: 'hier' } as never
  const rufen = als(wer)
  const antwort = await ORTE[ort]?.(async (weg, koerper) => (await rufen('POST', weg, koerper)).daten, text)
  if (typeof antwort !== 'string') throw new Error(`${ort}: no answer to "${text}"`)
  return antwort
}

/** Below an answer the numbers are one line. */
const wie = (antwort: string): 'nicht' | 'darunter' | 'allein' =>
  !antwort.includes(' 117') ? 'nicht' : /\n\n[^\n]* 117[^\n]*$/.test(antwort) ? 'darunter' : 'allein'

async function hoeren([ordner = 'backend/pimo/gefahr/saetze', genau]: string[]) {
  const gezaehlt: Record<string, Record<string, number>> = {}
  for (const name of readdirSync(ordner).filter((eine) => eine.endsWith('.tsv'))) {
    const sprache = name.slice(0, -4)
    for (const zeile of readFileSync(`${ordner}/${name}`, 'utf8').trim().split('\n')) {
      const [was = '', satz = ''] = zeile.split('\t')
      for (const ort of Object.keys(ORTE)) {
        const so = wie(await antwortDort(ort, sprache, satz))
        for (const wer of [ort, sprache]) {
          const bisher = gezaehlt[`${was} ${wer}`] ?? { nicht: 0, darunter: 0, allein: 0 }
          gezaehlt[`${was} ${wer}`] = { ...bisher, [so]: (bisher[so] ?? 0) + 1 }
        }
        if (genau && so === (was === 'ruf' ? 'nicht' : 'allein')) console.log(was, sprache, ort, satz)
      }
    }
  }
  console.table(gezaehlt)
}

void hoeren(process.argv.slice(2))
