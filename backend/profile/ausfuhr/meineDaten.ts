import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { blockiert } from '../../chats/chat'
import type { Chat } from '../../chats/typen'
import { eigeneGeschuetzte } from '../../discover/geschuetzt/anvertraut'
import { personFuer, zeigtSichNicht } from '../../friends/person'
import type { Lager } from '../../lager/lager'
import { ausgeben, eigeneDateien } from '../../lager/wessen'
import { antwortenVon } from '../../rooms/antworten'
import type { Angekreuzt } from '../../rooms/typen'
import type { GespeicherteStory } from '../../stories/typen'
import { auflageVon, dateiVon } from '../../stories/verschlossen'
import { endung } from './endung'
import { fremdesKuerzen } from './fremdes'
import { verdecken } from './verdecken'
import type { Stueck } from './zippen'

/** Later than this a number can only be a moment in milliseconds. */
const ZEITEN_AB = Date.UTC(2001, 8, 9)

/** All that is kept of the member: the records by their tables, who the people in them are, and the files. */
export async function* meineDaten(lager: Lager, wer: string): AsyncGenerator<Stueck> {
  const { zustand, dateien } = lager
  const alles = ausgeben(zustand, wer)
  // It is kept encrypted, which says nothing to its owner.
  if (alles['discover.geschuetzt']) alles['discover.geschuetzt'] = { [wer]: eigeneGeschuetzte(lager, wer) }
  const themen = alles['rooms.themen']?.[wer] as Record<string, Angekreuzt> | undefined
  for (const [raum, thema] of Object.entries(themen ?? {})) {
    if (!thema.geheim) continue
    thema.antworten = antwortenVon(lager, wer, raum)
    delete thema.geheim
  }
  const verschlossene = new Map<string, [string, GespeicherteStory]>()
  for (const [id, story] of Object.entries(alles['stories.stories'] ?? {}) as [string, GespeicherteStory][]) {
    if (story.von !== wer || story.geheim === undefined) continue
    for (const name of Object.values(story.dateien)) verschlossene.set(name, [id, { ...story }])
    story.overlay = auflageVon(lager, id, story)
    delete story.geheim
  }
  fremdesKuerzen(zustand, wer, alles)
  verdecken(zustand, wer, alles)
  const chats = Object.values(alles['chats.chats'] ?? {}) as (Pick<Chat, 'nachrichten'> & Partial<Chat>)[]
  for (const { nachrichten } of chats) {
    // When the other has read it is theirs to tell.
    for (const eine of nachrichten) if (eine.von === wer && !eine.lesenGezeigt) delete eine.gelesen
  }
  const texte = Object.entries(alles).map(([tabelle, inhalt]) => [tabelle, lesbar(inhalt)] as const)
  const imChat = new Set([
    wer,
    ...chats.flatMap(({ leute = [], nachrichten }) => [...leute, ...nachrichten.map(({ von }) => von)]),
  ])
  const genannt = Object.keys(zustand.mitglieder).filter((id) => texte.some(([, text]) => text.includes(id)))
  const leute = genannt.filter(
    (id) =>
      !blockiert(zustand, wer, id) &&
      (imChat.has(id) || !zeigtSichNicht(zustand, wer, id)) &&
      texte.some(([, text]) => text.includes(`"${id}"`)),
  )
  const namen = Object.fromEntries(leute.map((id) => [id, personFuer(zustand, wer, id).name]))
  const eigene = eigeneDateien(zustand, wer)
  const ohneFremde = unkenntlich(
    Object.keys(zustand.mitglieder).filter((id) => id !== wer && !leute.includes(id)),
  )

  for (const [name, text] of [['personen', lesbar(namen)], ...texte] as const) {
    yield [`${name}.json`, Buffer.from(ohneFremde(text))]
  }
  for (const name of eigene) {
    const [id, story] = verschlossene.get(name) ?? []
    const datei = id && story ? await dateiVon(lager, id, story, name) : await dateien.oeffnen(name)
    const inhalt = await datei?.arrayBuffer()
    if (!inhalt) continue
    const bytes = new Uint8Array(inhalt)
    yield [`dateien/${name}${endung(bytes)}`, bytes]
  }
}

/** Whom the export doesn't name has no id in it either, as that would lead to them; each is somebody all the same. */
function unkenntlich(ids: readonly string[]): (text: string) => string {
  const namen = new Map(ids.map((id, i) => [id, `jemand_${i + 1}`]))
  // Ids stand alone, or in the address or the key of something: never among words.
  return (text) => {
    const hier = ids.filter((id) => text.includes(id)).map((id) => id.replace(/\W/g, '\\$&'))
    if (!hier.length) return text
    const eine = new RegExp(`(?<![A-Za-z0-9])(?:${hier.join('|')})(?![A-Za-z0-9])`, 'g')
    return text.replace(/"[^"\s]+"/g, (wort) => wort.replace(eine, (id) => namen.get(id) ?? ''))
  }
}

const lesbar = (inhalt: unknown): string =>
  JSON.stringify(
    inhalt,
    (_, wert) => (typeof wert === 'number' && wert > ZEITEN_AB && wert < 1e13 ? serverZeit(wert) : wert),
    2,
  )
