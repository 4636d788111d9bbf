import { randomInt } from 'node:crypto'
import type { GesteStand, SelfieErgebnis, VerifikationStand } from '../../../src/profile/typen'
import { hatProfil } from '../../../src/shell/konto/hatProfil'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { bildLesen } from '../../hochgeladen/bildLesen'
import { hochgeladen } from '../../hochgeladen/hochgeladen'
import { neueId } from '../../kennung'
import { t, type Uebersetzt } from '../../texte'
import { jetzt } from '../../uhr'
import { modul, nochAngemeldet, type Ruf } from '../../umgebung'
import { meins } from '../meinProfil'
import { GESTEN } from './gesten'
import { bestaetigen, bildGewechselt, selfiestand, selfieVerwerfen } from './stand'
import type { Befund } from './typen'

/** Longer than anybody takes, too short to make up a picture for it. */
const GESTE_MS = 10 * 60_000

/** How far selfie and profile picture match, in per cent. */
const GLEICH: Record<Befund, number> = { gut: 94, geste: 91, pruefung: 66, person: 38, gesicht: 0 }
const NOETIG = 70

/** Whether a selfie has proven that the member is who the profile picture shows. */
export const verifikation = modul()

const neuesSelfie = (): Uebersetzt =>
  t(
    'abw.selfie_neues_bild',
    'Neues Profilbild: Mach bitte die Selfie-Verifikation noch einmal. Stellst du das bisherige wieder nach vorn, gilt sie sofort.',
  )

verifikation.get('/me/verifikation', (c) => {
  const { id, konto } = c.get('ich')
  const verifiziert = konto.selfie_verifiziert
  const { seit, selfie } = c.get('zustand').verifikation.selfies[id] ?? {}
  return c.json<VerifikationStand>({
    verifiziert,
    ...(verifiziert && seit && { seit: serverZeit(seit) }),
    ...(selfie && { in_pruefung: true }),
    ...(!verifiziert && meins(c).selfie_abgelaufen && { wechsel_text: neuesSelfie() }),
  })
})

verifikation.post('/me/verifikation/geste', (c) => c.json(gesteGeben(c)))

/** What the next selfie has to show. */
export function gesteGeben(c: Ruf): GesteStand {
  bremsen(c, 'geste', 40)
  darfPruefen(c)
  const stand = selfiestand(c.get('zustand'), c.get('ich').id)
  const alle = Object.keys(GESTEN)
  const id = (stand.verfehlt && stand.geste?.id) || alle[randomInt(alle.length)] || ''
  stand.geste = { id, bis: jetzt() + GESTE_MS }
  return { geste: GESTEN[id]?.text() ?? '', bild: GESTEN[id]?.bild }
}

verifikation.post('/me/verifikation/selfie', async (c) => c.json(await selfieAnnehmen(c)))

/** Compares the selfie that the call carries. */
export async function selfieAnnehmen(c: Ruf): Promise<SelfieErgebnis> {
  const bild = await bildLesen(c, await hochgeladen(c))
  const inhalt = await bild.jpeg({ quality: 80 }).toBuffer()

  nochAngemeldet(c)
  darfPruefen(c)
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const stand = selfiestand(zustand, ich.id)
  const { geste } = stand
  const verlangt = geste && GESTEN[geste.id]
  if (!verlangt || geste.bis < jetzt()) {
    throw new Abweisung(409, t('abw.geste_alt', 'Diese Geste gilt nicht mehr. Hol dir eine neue.'))
  }
  geste.bis = 0
  const befund = zustand.verifikation.naechster
  if (befund === 'gut') {
    selfieVerwerfen(zustand, c.get('lager').dateien, ich.id)
    bestaetigen(zustand, ich)
    return { ergebnis: 'verifiziert', wert: GLEICH.gut }
  }

  stand.verfehlt = befund === 'geste' ? stand.verfehlt + 1 : 0
  const mensch = befund === 'pruefung' || stand.verfehlt > 1
  if (mensch) {
    const { dateien } = c.get('lager')
    if (stand.selfie) dateien.loeschen(stand.selfie)
    stand.selfie = neueId()
    dateien.schreiben(stand.selfie, inhalt)
  }
  return {
    ergebnis: mensch ? 'pruefung' : 'nicht',
    wert: GLEICH[befund],
    grenze: NOETIG,
    grund: stand.verfehlt > 1 ? 'geste_mensch' : befund,
    geste: verlangt.text(),
    geste_ausgefuehrt: befund !== 'geste',
    ...(befund === 'geste' && { geste_bild: verlangt.bild }),
  }
}

/** A face is compared only with the member's consent, and with a picture of theirs. */
function darfPruefen(c: Ruf): void {
  const { fotos, einwilligungen } = meins(c)
  if (!einwilligungen.biometrie) {
    throw new Abweisung(
      403,
      t('abw.biometrie', 'Für den Vergleich deines Gesichts braucht es deine Einwilligung.'),
    )
  }
  // Who only chats or recommends the app is shown to no stranger: they needn't wait for the review.
  const gezeigt = hatProfil(c.get('ich').konto)
  if (!fotos.some(({ status }) => status === 'approved' || (!gezeigt && status === 'review'))) {
    throw new Abweisung(
      409,
      t('app.zuerst_profilbild', 'Zuerst ein freigegebenes Profilbild — dann geht die Verifikation.'),
    )
  }
}

/** The selfie showed the old picture; answers what to tell the member of it. */
export const profilbildGewechselt = (c: Ruf, vorher?: string): Uebersetzt | undefined =>
  bildGewechselt(c.get('zustand'), c.get('lager').dateien, c.get('ich'), vorher) ? neuesSelfie() : undefined
