/*
 * Gives the development page its section on rooms: forms with which one plays the team, and the
 * two POST routes behind them. Both routes look the chat up in the request's state, change it in
 * place and lead back to /dev, so an unknown id changes nothing. What they set is what the rest of
 * the rooms code reads: a round's release and freeze, and a chat's record of who is muted until
 * when.
 */
import { html } from 'hono/html'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { eintrag } from '../../../src/shell/eintrag'
import type { Link } from '../../../src/shell/wege/zielInApp'
import { verdeckt } from '../../chats/ankuendigung'
import { nameVon } from '../../chats/wer'
import { nurLesen } from '../../lager/beobachten'
import { text } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import type { Teil } from '../../Teil'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul } from '../../umgebung'
import { alleRunden, gastgeberVon, rundeAendern, rundeVon } from './runde'

const STUNDE = 3600_000

const routen = modul()

routen.post('/runden/:id', async (c) => {
  const { wie, grund } = await c.req.parseBody()
  const zustand = c.get('zustand')
  const chat = eintrag(zustand.chats.chats, c.req.param('id'))
  if (!chat) return c.redirect('/dev')
  // Asked for once the chat is known, since it stores a new round for any id that has none yet.
  const runde = rundeAendern(zustand, chat)
  const [gastgeber = ''] = gastgeberVon(zustand, chat)
  const ziel: Link = `/raum?k=${raumnummer(chat.id) ?? ''}`
  if (wie === 'frieren') {
    // One button serves both ways, so the value flips. Only freezing tells the host; thawing
    // passes without a word.
    runde.eingefroren = !runde.eingefroren
    if (runde.eingefroren)
      mitteilen(zustand, gastgeber, { art: 'kundenraum.eingefroren', ziel }, () =>
        t('push.raum_eingefroren', 'Einer deiner Räume ist eingefroren.'),
      )
  } else {
    // A round without `freigabe` counts as released, so deleting it is the release itself. Both
    // fields go first, so that a room once turned down keeps no old reason after it is released.
    delete runde.freigabe
    delete runde.grund
    if (wie === 'ablehnen') Object.assign(runde, { freigabe: 'abgelehnt', grund: text(grund).trim() })
    const art = wie === 'ablehnen' ? 'kundenraum.abgelehnt' : 'kundenraum.freigegeben'
    mitteilen(zustand, gastgeber, { art, ziel }, () =>
      wie === 'ablehnen'
        ? t('rs.abgelehnt', 'Dieser Raum wurde bei der Prüfung nicht freigegeben.')
        : verdeckt(chat, gastgeber)
          ? t('push.raum_frei_still', 'Dein Raum ist freigegeben.')
          : t('push.raum_frei', 'Dein Raum «{raum}» ist freigegeben.', { raum: chat.name ?? '' }),
    )
  }
  return c.redirect('/dev')
})

/** Silences somebody for an hour, or lets them speak again. */
routen.post('/verstummen', async (c) => {
  const { chat: id, wer } = await c.req.parseBody()
  const chat = eintrag(c.get('zustand').chats.chats, id)
  // A form field can be absent or a file, so the type is checked before the name serves as a key,
  // and only people in the chat can be muted.
  if (chat && typeof wer === 'string' && chat.leute.includes(wer)) {
    // Takes this person's end time out and keeps the others. If it still lies ahead, the rest is
    // stored without them; otherwise they get a new hour. At a time of 1,000,000 the first press
    // stores 4,600,000, and a second one before then removes it. An entry that has run out counts
    // as none.
    const { [wer]: bisher = 0, ...andere } = chat.verstummt ?? {}
    chat.verstummt = bisher > jetzt() ? andere : { ...andere, [wer]: jetzt() + STUNDE }
  }
  return c.redirect('/dev')
})

/** Plays the team that looks at rooms. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const zustand = c.get('zustand')
    const chats = Object.values(nurLesen(zustand.chats.chats)).filter(({ art }) =>
      ['thema', 'gruppe'].includes(art),
    )
    // Releasing and turning down are offered for open rooms alone, freezing for any. An end time
    // in the past shows no "(stumm)", though its entry may still be there.
    return html`<h2>Räume</h2>
      ${alleRunden(zustand).map((chat) => {
        const { art, freigabe = 'frei', eingefroren } = rundeVon(zustand, chat)
        return html`<form method="post" action="/dev/runden/${chat.id}">
          <b>${chat.name}</b> · ${chat.raum} · ${art} · ${freigabe}
          ${
            art === 'offen'
              ? html`<button name="wie" value="freigeben">Freigeben</button>
                  <input name="grund" placeholder="Grund" maxlength="200" />
                  <button name="wie" value="ablehnen">Ablehnen</button>`
              : ''
          }
          <button name="wie" value="frieren">${eingefroren ? 'Auftauen' : 'Einfrieren'}</button>
        </form>`
      })}
      ${chats.map(
        ({ id, name, raum, leute, verstummt = {} }) =>
          html`<form method="post" action="/dev/verstummen">
            ${name ?? raum}: <input type="hidden" name="chat" value="${id}" />
            <select name="wer">
              ${leute.map(
                (wer) =>
                  html`<option value="${wer}">${nameVon(zustand, wer)}${(verstummt[wer] ?? 0) > jetzt() ? ' (stumm)' : ''}</option>`,
              )}
            </select>
            <button>Stumm / laut</button>
          </form>`,
      )}
      ${Object.values(zustand.runden.vorschlaege).map(
        ({ raum, text }) => html`<p>Vorschlag zu ${raum}: «${text}»</p>`,
      )}`
  },
}
