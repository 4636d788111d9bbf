import type { Betriebskategorie, Hauptsparte } from '../../../src/texts/kennungen/betriebe'
import { Abweisung } from '../../Abweisung'
import { adresseLesen } from '../../auth/adresse'
import { senden } from '../../auth/ausgang'
import { ratenZaehlen } from '../../auth/raten/raten'
import { bremsen, TAG } from '../../bremsen'
import { neueId } from '../../kennung'
import { verzeichnis } from '../../lager/verzeichnis'
import { text } from '../../lesen'
import { orteSuchen } from '../../profile/ort/orte'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import { websiteFuerMails } from '../../website/website'
import type { Zustand } from '../../zustand'
import { SPARTEN } from '../sparten'
import type { Bewerbung } from './typen'
import { BEDENKZEIT_MS, betriebeVon, linkMachen } from './zugang'

export const NAME_MAX = 80
const JE_TAG = 30

export const gewonnene = verzeichnis<Bewerbung>(({ geworben }) => geworben)

const gleichnamig = (eins: string, zwei: string) => eins.toLowerCase() === zwei.toLowerCase()

/**
 * A business would like to be a partner, by its own word or a promoter's. It hears of it by mail: nobody becomes one
 * unasked.
 */
export function bewerben(c: Ruf, angaben: Record<string, unknown>, geworben: string): void {
  const zustand = c.get('zustand')
  const { bewerbungen } = zustand.partnerportal
  const name = text(angaben.name).trim().slice(0, NAME_MAX)
  const email = adresseLesen(angaben.email)
  const kategorie = kategorieLesen(angaben.kategorie)
  const [platz] = orteSuchen(text(angaben.ort).trim().slice(0, NAME_MAX), 'CH', 'de')
  if (!name) throw new Abweisung(400, t('abw.betrieb_name', 'Wie heisst der Betrieb?'))
  if (!platz)
    throw new Abweisung(
      400,
      t('abw.betrieb_ort', 'Diesen Ort kennen wir nicht. Nimm den nächsten grösseren.'),
    )
  bremsen(c, 'bewerben', JE_TAG, TAG)

  const schon = Object.entries(bewerbungen).find(
    ([, eine]) => eine.email === email && gleichnamig(eine.name, name) && eine.stufe !== 'abgesagt',
  )
  const wartet = schon?.[1].stufe === 'angemeldet'
  const verjaehrt = wartet && schon[1].seit + BEDENKZEIT_MS < jetzt()
  const partner = betriebeVon(zustand, email).some(([, betrieb]) => gleichnamig(betrieb.name, name))
  // One that has not answered may be asked again by whoever asked first, and in the end by others.
  if (partner || (schon && !verjaehrt && !(wartet && schon[1].geworben === geworben))) {
    throw new Abweisung(409, t('abw.betrieb_schon', 'Dieser Betrieb ist schon gemeldet.'))
  }
  ratenZaehlen(c, 'code', email)
  const id = schon?.[0] ?? neueId()
  bewerbungen[id] = {
    ...{ geworben, name, kategorie, email, ort: platz.name, punkt: [platz.lat, platz.lon] },
    ...{ stufe: 'angemeldet', seit: jetzt() },
  }
  const link = websiteFuerMails() + linkMachen(zustand, { an: email, bewerbung: id })
  // Anybody can have this sent to any address: it says nothing that they have typed.
  const worte = t(
    'mail.betrieb_willkommen',
    'Möchte dein Betrieb VELUN-Partner werden? Bestätige es hier: {link} Weisst du von nichts, musst du nichts tun.',
    { link },
  )
  senden(zustand, { an: email, kanal: 'email', text: worte })
}

function kategorieLesen(wert: unknown): Betriebskategorie {
  const eine = Object.values(SPARTEN)
    .flatMap(([, , ...kategorien]) => kategorien)
    .find((kategorie) => kategorie === wert)
  if (!eine) throw new Abweisung(400, t('abw.betrieb_art', 'Was für ein Betrieb ist es?'))
  return eine
}

/** The business has said yes; now the team looks at it. */
export function bestaetigen({ partnerportal }: Zustand, id = ''): void {
  const bewerbung = partnerportal.bewerbungen[id]
  if (bewerbung?.stufe === 'angemeldet') bewerbung.stufe = 'in_pruefung'
}

export const sparteVon = (kategorie: Betriebskategorie): Hauptsparte | '' =>
  (Object.entries(SPARTEN) as [Hauptsparte, readonly string[]][]).find(([, worte]) =>
    worte.includes(kategorie),
  )?.[0] ?? ''
