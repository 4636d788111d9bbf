import type { ChatListe, ChatListen } from '../../../src/chats/zeile/typen'
import { Abweisung } from '../../Abweisung'
import { finden } from '../../finden'
import { neueId } from '../../kennung'
import { text, wahr } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { nameLesen } from '../../mitglieder/name'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { eigenes, meinChat } from '../chat'
import { codePruefen } from '../schloss'
import type { Chat, Eigenes, Ordnung } from '../typen'

/** How a member keeps their conversations in order; nobody else learns of it. */
export const ordnung = modul()

/** What is on or off for a conversation: the end of the call's path, the field of its body, and how it is kept. */
const SCHALTER = [
  ['anpinnen', 'angepinnt', 'angepinnt'],
  ['archiv', 'archiviert', 'archiviert'],
  ['favorit', 'favorit', 'favorit'],
  ['gesperrt', 'gesperrt', 'gesperrt'],
  ['ungelesen', 'ungelesen', 'markiert'],
] as const

for (const [weg, feld, name] of SCHALTER) {
  ordnung.post(`/me/posteingang/${weg}`, async (c) => {
    const { schluessel, [feld]: an } = await koerper<Record<string, unknown>>(c)
    const hier = eingestellt(c, schluessel)
    if (name === 'gesperrt' && !wahr(an)) codePruefen(c, chatZu(c, schluessel))
    if (wahr(an)) hier[name] = true
    else delete hier[name]
    // The archive has no order of its own: what comes back from it stands where its last word puts it.
    if (hier.archiviert) delete hier.angepinnt
    return c.json({ ok: true })
  })
}

const STUMM_MS: Record<string, number> = {
  '8h': 8 * 3600_000,
  '1w': 7 * 24 * 3600_000,
  immer: Number.MAX_SAFE_INTEGER,
}

ordnung.post('/me/posteingang/stumm', async (c) => {
  const { schluessel, stumm, dauer } = await koerper<{ schluessel: string; stumm: boolean; dauer: string }>(c)
  const hier = eingestellt(c, schluessel)
  if (stumm)
    hier.stummBis = jetzt() + finden(STUMM_MS, dauer, t('abw.stumm_dauer', 'So lange geht das nicht.'))
  else delete hier.stummBis
  return c.json({ ok: true })
})

ordnung.put('/me/posteingang/archiv/wahl', async (c) => {
  const { behalten } = await koerper<{ behalten: boolean }>(c)
  meineOrdnung(c.get('zustand'), c.get('ich')).archivBehalten = wahr(behalten)
  return c.json({ ok: true })
})

const LISTEN_MAX = 30

ordnung.get('/me/chat-listen', (c) =>
  c.json<ChatListen>({ listen: c.get('zustand').chats.ordnung[c.get('ich').id]?.listen ?? [] }),
)

ordnung.post('/me/chat-listen', async (c) => {
  const { name } = await koerper<{ name: string }>(c)
  const neu = { id: neueId(), name: nameLesen(name, t('abw.liste_name', 'Wie soll die Liste heissen?')) }
  const { listen } = meineOrdnung(c.get('zustand'), c.get('ich'))
  // Nobody could tell two of the same name apart.
  const da = listen.find((eine) => eine.name === neu.name)
  if (da) return c.json<ChatListe>(da)
  if (listen.length >= LISTEN_MAX) throw new Abweisung(400, t('abw.listen_voll', 'Mehr Listen gehen nicht.'))
  listen.push(neu)
  return c.json<ChatListe>(neu)
})

ordnung.post('/me/chat-listen/:id/chats', async (c) => {
  const { schluessel, drin } = await koerper<{ schluessel: string; drin: boolean }>(c)
  const { listen } = meineOrdnung(c.get('zustand'), c.get('ich'))
  const liste = listen.find(({ id }) => id === c.req.param('id'))
  if (!liste) throw new Abweisung(404, t('abw.liste_weg', 'Diese Liste gibt es nicht mehr.'))
  const hier = eingestellt(c, schluessel)
  const andere = (hier.listen ?? []).filter((id) => id !== liste.id)
  hier.listen = wahr(drin) ? [...andere, liste.id] : andere
  return c.json({ ok: true })
})

/** What the member has set for a row, found by the row's key. */
const eingestellt = (c: Ruf, schluessel: unknown): Eigenes => eigenes(chatZu(c, schluessel), c.get('ich'))

function chatZu(c: Ruf, schluessel: unknown): Chat {
  const [, id] = /^[dr]:(.+)$/.exec(text(schluessel)) ?? []
  return meinChat(c.get('zustand'), c.get('ich'), id, () => true)
}

/** Made on first use. */
function meineOrdnung({ chats }: Zustand, { id }: Mitglied): Ordnung {
  chats.ordnung[id] ??= { archivBehalten: false, listen: [] }
  return chats.ordnung[id]
}
