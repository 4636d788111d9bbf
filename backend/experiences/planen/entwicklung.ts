import { html } from 'hono/html'
import { TAG } from '../../bremsen'
import { finden } from '../../finden'
import { neueId } from '../../kennung'
import { text } from '../../lesen'
import { istOffen, THEMENTABELLE } from '../../rooms/themen'
import type { Teil } from '../../Teil'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { LEER } from '../leer'
import { ankuendigen } from './ankuendigen'

const routen = modul()

routen.post('/erlebnisse/angebot', async (c) => {
  const { titel, raum, betrieb } = await c.req.parseBody()
  anbieten(c.get('zustand'), text(betrieb), text(raum), text(titel))
  return c.redirect('/dev')
})

export function anbieten(zustand: Zustand, betrieb: string, raum: string, titel: string): void {
  const { name, ort, punkt } = finden(zustand.partner.betriebe, betrieb)
  const id = neueId()
  const start = jetzt() + 3 * TAG
  zustand.experiences.erlebnisse[id] = {
    ...structuredClone(LEER),
    ...{ titel: titel || name, raum, betrieb, treffpunkt: `${name}, ${ort}` },
    ...{ plaetze: 12, start, ende: start + TAG / 8, punkt: [...punkt], genau: true, seit: jetzt() },
    reichweite: { art: 'umkreis', km: 50 },
  }
  ankuendigen(zustand, id)
}

/** Plays a business that offers something to the members of a topic, for 50 km around it. */
export const entwicklung: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => html`<h2>Angebot eines Betriebs</h2>
    <form method="post" action="/dev/erlebnisse/angebot">
      <input name="titel" placeholder="Titel" maxlength="120" />
      <select name="betrieb">
        ${Object.entries(c.get('zustand').partner.betriebe).map(
          ([id, { name, ort }]) => html`<option value="${id}">${name}, ${ort}</option>`,
        )}
      </select>
      <select name="raum">
        ${Object.keys(THEMENTABELLE)
          .filter(istOffen)
          .map((raum) => html`<option value="${raum}">${t(`raum.${raum}`, raum)}</option>`)}
      </select>
      <button>Anbieten</button>
    </form>`,
}
