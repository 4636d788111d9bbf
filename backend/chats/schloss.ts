import type { SchlossStand } from '../../src/chats/zeile/typen'
import { Abweisung } from '../Abweisung'
import { codeSchicken } from '../auth/codeAnMich'
import { codeEinloesen } from '../auth/codes'
import { eingelassen, hierBewiesen } from '../auth/geraete/eingelassen'
import type { NurLesbar } from '../lager/beobachten'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { koerper, modul, type Ruf, tokenHash } from '../umgebung'
import type { Chat } from './typen'

/**
 * A phone asks for its own lock before it shows locked chats. Where that proves nothing, a code stands in: in a browser,
 * and on whatever device another one has let in.
 */
export const schloss = modul()

schloss.get('/me/posteingang/schloss', (c) => c.json<SchlossStand>({ code: eingelassen(c) }))

schloss.post('/me/posteingang/schloss', (c) => {
  const an = codeSchicken(c, beweis(c.get('ich')), (code) =>
    t('code.schloss', '{code} öffnet deine gesperrten Chats. Gib den Code niemandem weiter.', { code }),
  )
  return c.json(an)
})

schloss.post('/me/posteingang/schloss/oeffnen', async (c) => {
  const { code } = await koerper<{ code: string }>(c)
  codeEinloesen(c, beweis(c.get('ich')), code)
  const sitzung = sitzungVon(c)
  if (sitzung) sitzung.schlossAuf = true
  hierBewiesen(c)
  return c.json({ ok: true })
})

const beweis = ({ id }: Mitglied) => `schloss:${id}`

/** Until the member has opened the lock before them, a locked chat is neither handed out nor counts as read. */
export function schlossPruefen(c: Ruf, chat: Chat): void {
  codePruefen(c, chat)
  if (gesperrt(c, chat) && c.req.query('offen') !== '1') throw verschlossen()
}

/** The same for what a locked chat holds: a phone's lock is its own, a browser's sign-in must have brought the code. */
export function codePruefen(c: Ruf, chat: Chat): void {
  if (gesperrt(c, chat) && !schlossAuf(c)) throw verschlossen()
}

export function schlossAuf(c: Ruf): boolean {
  const { browser, schlossAuf } = sitzungVon(c) ?? {}
  return schlossAuf === true || !(browser || eingelassen(c))
}

const sitzungVon = (c: Ruf) => c.get('zustand').auth.sitzungen[tokenHash(c)]

/** Whether the member has locked this chat away. */
export const gesperrt = (c: Ruf, { je }: NurLesbar<Pick<Chat, 'je'>>): boolean =>
  je[c.get('ich').id]?.gesperrt === true

const verschlossen = () => new Abweisung(423, t('abw.gesperrt', 'Dieser Chat ist gesperrt.'))
