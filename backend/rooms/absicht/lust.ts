import type { Lustwahl } from '../../../src/rooms/typen'
import { eintrag } from '../../../src/shell/eintrag'
import type { Lust } from '../../../src/texts/kennungen/lust'
import type { Raumkategorie } from '../../../src/texts/kennungen/raumkategorien'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { suchtLiebe } from '../liebe'
import { themaVon } from '../themen'
import { wahlAendern, wahlVon } from '../wahl'

/** Each with its sign, and the kinds of rooms whose events are something for it. */
const LUST: Readonly<Record<Lust, readonly [emoji: string, ...passt: Raumkategorie[]]>> = {
  treffen: ['👋', 'freunde', 'essen_trinken', 'kultur', 'spiele'],
  kaffee: ['☕', 'essen_trinken'],
  ausgang: ['🎶', 'kultur'],
  sport: ['🥾', 'sport'],
  reise: ['🧳', 'reisen'],
  chat: ['💬'],
  freundschaft: ['🤝', 'freunde'],
  fest: ['💍', 'dating'],
}

/** What a member feels like for a day. */
export const lust = modul()

lust.get('/me/lust', (c) => c.json({ lust: lustVon(c.get('zustand'), c.get('ich').id) }))

lust.put('/me/lust', async (c) => {
  const { art: gewaehlt } = await koerper<{ art: string }>(c)
  const [zustand, ich, art] = [c.get('zustand'), c.get('ich').id, text(gewaehlt)]
  bremsen(c, 'lust', 120)
  if (art && !optionen(zustand, ich).some((eine) => eine.art === art)) {
    throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
  }
  wahlAendern(zustand, ich).lust = { art, bis: jetzt() + TAG }
  return c.json({ lust: lustVon(zustand, ich) })
})

/** Something steady is a wish of those alone who look for love. */
export const optionen = (zustand: Zustand, wer: string): Lustwahl[] =>
  Object.entries(LUST)
    .map(([art, [emoji]]) => ({ art, emoji }))
    .filter(({ art }) => art !== 'fest' || suchtLiebe(zustand, wer))

/** Undefined without one, and once its day is over. */
export function lustVon(zustand: Zustand, wer: string): Lustwahl | undefined {
  const { art = '', bis = 0 } = wahlVon(zustand, wer).lust ?? {}
  return bis > jetzt() ? optionen(zustand, wer).find((eine) => eine.art === art) : undefined
}

/** Whether an event in this room is what the member feels like. */
export function lustPasst(zustand: Zustand, wer: string, raum: string): boolean {
  const [, ...passt] = eintrag(LUST, lustVon(zustand, wer)?.art) ?? []
  return passt.some((kategorie) => kategorie === themaVon(raum)?.kategorie)
}
