import { html } from 'hono/html'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import type { Beitritt } from './typen'
import { nachrichtAnnehmen } from './whatsapp/auftraege'

const FUER: Record<Beitritt, string> = {
  alle: 'Alle',
  eingeladene: 'Wer von Freunden eingeladen ist',
  niemand: 'Niemand',
}

/** Who may join by phone, and the WhatsApp messages that would confirm a number. */
export const zugang = modul()

zugang.post('/zugang/fuer/:wer', (c) => {
  const wer = c.req.param('wer')
  if (Object.hasOwn(FUER, wer)) c.get('zustand').anmeldung.fuer = wer as Beitritt
  return c.redirect('/dev')
})

zugang.post('/zugang/whatsapp', (c) => {
  const { anmeldung } = c.get('zustand')
  anmeldung.whatsapp = !anmeldung.whatsapp
  return c.redirect('/dev')
})

/** Plays the message that the person would send from their phone. */
zugang.post('/zugang/nachricht', async (c) => {
  const { von, text } = await c.req.parseBody()
  nachrichtAnnehmen(c.get('zustand'), String(von), String(text))
  return c.redirect('/dev')
})

/** Newest first: whoever tries the app looks for the order just placed. */
export function zugangTeil({ anmeldung: { fuer, whatsapp, auftraege } }: Zustand) {
  const offen = Object.values(auftraege)
    .filter(({ bis, angekommen }) => !angekommen && bis > jetzt())
    .reverse()
  return html`<h2>Neu anmelden darf sich</h2>
    ${Object.entries(FUER).map(
      ([wer, name]) =>
        html`<form method="post" action="/dev/zugang/fuer/${wer}"><button ${wer === fuer ? 'disabled' : ''}>${name}</button></form> `,
    )}
    <h2>Bestätigen per WhatsApp</h2>
    <form method="post" action="/dev/zugang/whatsapp"><button>${whatsapp ? 'Ausschalten' : 'Einschalten'}</button></form>
    <table>
      ${offen.map(
        ({ nummer, text }) =>
          html`<tr><td>${nummer}</td><td class="code">${text}</td><td><form method="post" action="/dev/zugang/nachricht"><input type="hidden" name="von" value="${nummer}" /><input type="hidden" name="text" value="${text}" /><button>Von diesem Handy senden</button></form></td></tr>`,
      )}
    </table>`
}
