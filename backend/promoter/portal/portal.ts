import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { finden } from '../../finden'
import { text } from '../../lesen'
import { bewerben } from '../../partner/portal/bewerbung'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul, type Ruf } from '../../umgebung'
import { ausfuehren, imWebAngemeldet, kurz, nurVonHier } from '../../website/seitenformular'
import { webseite } from '../../website/webseite'
import { einschreiben } from '../bereich/wettbewerb'
import { nurPromoter } from '../rolle/nurPromoter'
import { beantragen, darfHinein, warPromoter } from '../rolle/stand'
import { firmaAnlegen } from './firmen'
import { ibanLesen } from './iban'
import { problemMelden } from './probleme'
import { liste, meetings } from './programm'
import { portalseite } from './seite'

/** The promoters' pages on the website: all that is done there, and what the records say. */
export const portal = modul()

portal.get('/promoter', imWebAngemeldet, (c) => c.html(portalseite(c)))

portal.get('/meeting/app', imWebAngemeldet, (c) =>
  darfHinein(c.get('zustand'), c.get('ich'))
    ? c.html(webseite(t('meet.produkt', 'VELUN Meeting'), liste(meetings())))
    : c.redirect('/promoter'),
)

const FORMULARE: Record<string, (c: Ruf, angaben: Record<string, unknown>) => string> = {
  antrag: (c, { vertrag, volljaehrig }) => {
    haken(vertrag, volljaehrig)
    beantragen(c.get('zustand'), c.get('ich').id, true)
    return t('pr.antrag_ok', 'Dein Antrag ist da.')
  },

  auszahlungsdaten: (c, { name, strasse, ort, iban, vertrag, richtig }) => {
    const [zustand, ich] = [c.get('zustand'), c.get('ich')]
    // Whoever was paid before still is, also after the end of the contract.
    if (!warPromoter(zustand, ich.id)) nurPromoter(zustand, ich.id)
    haken(vertrag, richtig)
    const konto = ibanLesen(text(iban))
    if (!konto) throw new Abweisung(400, t('abw.iban', 'Diese IBAN stimmt nicht. Bitte prüfe die Ziffern.'))
    const [n, s, o] = [name, strasse, ort].map((wert) => text(wert).trim().slice(0, 80))
    if (!n || !s || !o) throw new Abweisung(400, t('abw.adresse', 'Bitte fülle Name und Adresse ganz aus.'))
    const meine = finden(zustand.promoterrollen, ich.id)
    meine.auszahlung = { name: n, strasse: s, ort: o, iban: konto }
    meine.vertrag ??= jetzt()
    return t('pr.auszahlung_ok', 'Gespeichert. Deine Abrechnung geht an diese Adresse.')
  },

  wettbewerb: (c) => {
    einschreiben(c.get('zustand'), c.get('ich').id)
    return t('mc.dabei', 'Du bist dabei. Viel Glück!')
  },

  'betrieb-melden': (c, angaben) => {
    const ich = c.get('ich').id
    nurPromoter(c.get('zustand'), ich)
    haken(angaben.ja)
    bewerben(c, angaben, ich)
    return t('pg.gemeldet', 'Danke! Der Betrieb bekommt eine Mail und bestätigt es dort selbst.')
  },

  firmen: (c, { name }) => firmaAnlegen(c, name),

  problem: (c, angaben) => problemMelden(c, angaben.text),
}

function haken(...gesetzt: unknown[]): void {
  if (gesetzt.every(Boolean)) return
  throw new Abweisung(400, t('abw.haken', 'Bitte setze beide Häkchen.'))
}

// To the address of the page itself: so a browser can come back to what it has shown.
portal.post('/promoter', nurVonHier, kurz, imWebAngemeldet, async (c) => {
  const { formular = '' } = c.req.query()
  const tun = eintrag(FORMULARE, formular)
  if (!tun) return c.notFound()
  const angaben = await c.req.parseBody()
  const meldung = await ausfuehren(() => tun(c, angaben))
  return c.html(portalseite(c, { formular, meldung, angaben: meldung.fehler ? angaben : {} }))
})
