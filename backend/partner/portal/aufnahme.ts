import { html } from 'hono/html'
import { senden } from '../../auth/ausgang'
import { finden } from '../../finden'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { ohneLinks } from '../../mitteilungen/ohneLinks'
import type { Teil } from '../../Teil'
import { t } from '../../texte'
import { modul } from '../../umgebung'
import { websiteFuerMails } from '../../website/website'
import type { Zustand } from '../../zustand'
import { NAME_MAX, sparteVon } from './bewerbung'
import type { Bewerbung } from './typen'
import { inSpracheVon } from './zugang'

/** From now on it is a partner, on the map too. As it has no slots yet, members ask it for a place. */
function aufnehmen({ partner }: Zustand, { name, kategorie, ort, punkt, email }: Bewerbung): void {
  partner.betriebe[neueId()] = {
    ...{ name, kategorie, hauptsparte: sparteVon(kategorie), ort, punkt, email },
    ...{ zone: 'Europe/Zurich', zeiten: [], leistungen: [], aktionen: [], fotos: 0 },
    ...{ sterne: { summe: 0, anzahl: 0 }, abgesagt: {}, ohneRaum: {}, gezeigt: 0, angesehen: 0 },
    token: neueId() + neueId(),
  }
}

const routen = modul()

routen.post('/bewerbungen/:id', async (c) => {
  const zustand = c.get('zustand')
  const bewerbung = finden(zustand.partnerportal.bewerbungen, c.req.param('id'))
  const ja = (await c.req.parseBody()).wie === 'ja'
  if (bewerbung.stufe !== 'in_pruefung') return c.redirect('/dev')
  bewerbung.stufe = ja ? 'aktiv' : 'abgesagt'
  if (ja) aufnehmen(zustand, bewerbung)
  const { email, geworben } = bewerbung
  // Whoever has reported the business has typed it.
  const name = ohneLinks(bewerbung.name, NAME_MAX)
  const worte = () =>
    ja
      ? t('push.betrieb_ja', '{name} ist jetzt VELUN-Partner.', { name })
      : t('push.betrieb_nein', '{name} wird nicht VELUN-Partner.', { name })
  if (geworben) mitteilen(zustand, geworben, { art: 'promoter.betrieb', ziel: '/partner-gewinnen' }, worte)
  const link = ja ? ` ${websiteFuerMails()}/betriebsportal` : ''
  senden(zustand, { an: email, kanal: 'email', text: inSpracheVon(zustand, email, worte) + link })
  return c.redirect('/dev')
})

/** Stands in for the people who look at new businesses. */
export const aufnahme: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const neue = Object.entries(nurLesen(c.get('zustand').partnerportal.bewerbungen)).filter(
      ([, { stufe }]) => stufe === 'in_pruefung',
    )
    if (!neue.length) return ''
    return html`<h2>Neue Betriebe</h2>
      ${neue.map(
        ([id, { name, ort, kategorie }]) =>
          html`<form method="post" action="/dev/bewerbungen/${id}">
            ${name}, ${ort} (${kategorie}) <button name="wie" value="ja">Aufnehmen</button>
            <button name="wie" value="nein">Ablehnen</button>
          </form>`,
      )}`
  },
}
