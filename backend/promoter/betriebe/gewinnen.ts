import type { PartnerPipeline, PartnerWerbung } from '../../../src/promoter/gewinnen/typen'
import { gewonnene } from '../../partner/portal/bewerbung'
import { t } from '../../texte'
import { angemeldet, modul } from '../../umgebung'
import { eigeneWebsite } from '../../website/website'
import { promotercode } from '../promoterlinks'
import { nurPromoter } from '../rolle/nurPromoter'
import { pipeline } from './kontakte'

/** Whether businesses pay for being partners, of which promoters then get their share. */
export const gebuehrEingefuehrt = Boolean(process.env.PARTNERGEBUEHR)

/** What promoters win businesses with. */
export const gewinnen = modul()

gewinnen.get('/promoter/partner-gewinnen', angemeldet, (c) => {
  nurPromoter(c.get('zustand'), c.get('ich').id)
  const link = `${eigeneWebsite(c)}/partner-werden?p=${promotercode(c)?.code}`
  const meine = gewonnene(c.get('zustand').partnerportal.bewerbungen, c.get('ich').id)
  return c.json<PartnerWerbung>({
    link,
    teilen_text: t(
      'pg.teilen_text',
      'Neue Gäste, die sich kennenlernen wollen: Werde Partner von VELUN, mit Buchungen, Gruppen und einem Platz auf der Karte. {link}',
      { link },
    ),
    verguetung: {
      gebuehr_eingefuehrt: gebuehrEingefuehrt,
      partner: meine.filter(([, { stufe }]) => stufe === 'aktiv').length,
    },
    seite_offen: true,
    seite: '/partner-werden',
    portal_info: '/partner-werden/portal',
  })
})

gewinnen.get('/promoter/partner-gewinnen/pipeline', angemeldet, (c) =>
  c.json<PartnerPipeline>(pipeline(c.get('zustand'), c.get('ich').id)),
)
