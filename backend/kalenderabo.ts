import { bremsen } from './bremsen'
import { hash, neueId } from './kennung'
import { verzeichnis } from './lager/verzeichnis'
import type { Mitglied } from './mitglied'
import { anmeldungZu, type Ruf } from './umgebung'
import { eigeneWebsite } from './website/website'

/** The address by which a member's calendar follows something, as its hash, and the sign-in that has asked for it. */
export const KEIN_ABO = { schluessel: '', anmeldung: '' }

type Abos = Record<string, typeof KEIN_ABO>

const mitSchluessel = verzeichnis<typeof KEIN_ABO>(({ schluessel }) => schluessel)

/** Calendar apps have no token: the address itself is the secret. Each new one ends the one before. */
export function aboGeben(c: Ruf, abos: Abos, weg: string) {
  bremsen(c, 'kalender-abo', 20)
  const code = neueId() + neueId()
  abos[c.get('ich').id] = { schluessel: hash(code), anmeldung: anmeldungZu(c) }
  const url = `${eigeneWebsite(c)}${weg}/${code}.ics`
  return { url, webcal: url.replace(/^https?/, 'webcal') }
}

/** Whose calendar the call's address is. */
export function aboVon(c: Ruf<`${string}/:datei`>, abos: Abos): Mitglied | undefined {
  bremsen(c, 'kalender', 600)
  const [abo] = mitSchluessel(abos, hash(c.req.param('datei').replace(/\.ics$/, '')))
  return abo && c.get('zustand').mitglieder[abo[0]]
}
