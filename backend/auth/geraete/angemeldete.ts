import type { Sitzung } from '../../../src/profile/konto/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { anmeldungZu, modul, type Ruf } from '../../umgebung'
import { verbundene } from '../konten/verbundene'
import { aussperren } from '../sitzungen'
import type { Sitzung as Gespeichert } from '../typen'

/** The devices that are signed in. */
export const angemeldete = modul()

angemeldete.get('/me/sessions', (c) => {
  const { mitglieder } = c.get('zustand')
  const ich = c.get('ich').id
  const diese = anmeldungZu(c)
  return c.json<Sitzung[]>(
    meine(c).map(([id, { mitglied, geraet, zuletzt, seit }]) => ({
      id,
      device_label:
        mitglied === ich ? geraet : `${geraet} (${mitglieder[mitglied]?.konto.display_name})`.trim(),
      last_seen_at: serverZeit(Math.max(zuletzt, seit)),
      diese: id === diese,
    })),
  )
})

angemeldete.delete('/me/sessions/:id', (c) => {
  sitzungBeenden(c, c.req.param('id'))
  return c.json({ ok: true })
})

/** Ends one of the member's devices, by an id from outside. */
export function sitzungBeenden(c: Ruf, id: string): void {
  if (!eintrag(Object.fromEntries(meine(c)), id)) {
    throw new Abweisung(404, t('abw.geraet_weg', 'Dieses Gerät ist schon abgemeldet.'))
  }
  aussperren(c.get('zustand'), c.get('ich').id, id)
}

/**
 * The sign-ins by their ids, the latest used first. Those of the person's other accounts are among them: from there a
 * device comes into this one with a tap.
 */
export function meine(c: Ruf): [string, Gespeichert][] {
  const zustand = c.get('zustand')
  const alle = verbundene(zustand, c.get('ich').id)
  return Object.entries(zustand.auth.sitzungen)
    .filter(([, { mitglied, bis }]) => alle.includes(mitglied) && bis === undefined)
    .map(([id, sitzung]): [string, Gespeichert] => [sitzung.anfang ?? id, sitzung])
    .sort(([, a], [, b]) => b.zuletzt - a.zuletzt)
}
