import { html } from 'hono/html'
import { aufraeumen } from '../auth/aufraeumen'
import type { Teil } from '../Teil'
import { tabelle, wert } from '../tabelle'
import { jetzt, uhrStellen } from '../uhr'
import { modul } from '../umgebung'

const tabellen = {
  /** How far the clock has been moved forward, in milliseconds. */
  vor: wert(0, { wessen: {} }),
  /** The subsystems whose demo data is there. */
  begonnen: wert<string[]>([], { wessen: {} }),
  /** What calls were answered that may come again, by the hash of who called and the call's name. */
  antworten: tabelle(
    { wer: '', inhalt: '', bis: 0 },
    { wessen: {}, neueste: { je: 'wer', hoechstens: 20_000 } },
  ),
  /** The same, for calls that changed nothing to be saved, such as that somebody types. */
  kurzeAntworten: tabelle({ wer: '', inhalt: '', bis: 0 }, { wessen: {}, fluechtig: true }),
  /** How often who has done what lately, and until when that counts. */
  gebremst: tabelle({ n: 0, bis: 0 }, { wessen: {}, fluechtig: true, beiJedemRuf: true }),
  /** The same for what can be guessed or annoys. Saved, as it counts for a day. */
  langeGebremst: tabelle({ n: 0, bis: 0 }, { wessen: {} }),
  /** When what has run out was last cleared away. */
  aufgeraeumt: wert(0, { wessen: {}, fluechtig: true }),
}

const AUFRAEUMEN_MS = 60_000

const SPRUENGE: Record<string, number> = {
  '1 Minute': 60_000,
  '10 Minuten': 600_000,
  '1 Stunde': 3600_000,
  '1 Tag': 24 * 3600_000,
  '1 Woche': 7 * 24 * 3600_000,
}

const routen = modul()

routen.post('/uhr', async (c) => {
  const { betrieb } = c.get('zustand')
  const { um } = await c.req.parseBody()
  // Anything else leads back to the present.
  betrieb.vor = Object.hasOwn(SPRUENGE, String(um)) ? betrieb.vor + (SPRUENGE[String(um)] ?? 0) : 0
  uhrStellen(betrieb.vor)
  return c.redirect('/dev')
})

/** What the back end keeps about itself. */
export const betrieb: Teil<typeof tabellen> = {
  tabellen,
  faellig: ({ betrieb }) => {
    // There are too many to look through them before each call.
    if (Math.abs(jetzt() - betrieb.aufgeraeumt) < AUFRAEUMEN_MS) return
    betrieb.aufgeraeumt = jetzt()
    aufraeumen(betrieb.antworten)
    aufraeumen(betrieb.kurzeAntworten)
    aufraeumen(betrieb.gebremst)
    aufraeumen(betrieb.langeGebremst)
  },
  entwicklung: {
    routen,
    zeigen: (c) => html`<h2>Uhr</h2>
      <form method="post" action="/dev/uhr">
        ${new Date(jetzt()).toLocaleString('de-CH')}
        ${Object.keys(SPRUENGE).map((um) => html`<button name="um" value="${um}">+ ${um}</button> `)}
        <button name="um" value="" ${c.get('zustand').betrieb.vor ? '' : 'disabled'}>Zurück in die Gegenwart</button>
      </form>`,
  },
}
