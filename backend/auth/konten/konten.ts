import type { Konto } from '../../../src/profile/konto/typen'
import { hatProfil } from '../../../src/shell/konto/hatProfil'
import { finden } from '../../finden'
import type { Mitglied } from '../../mitglied'
import { hauptfoto } from '../../profile/hauptfoto'
import { codeVon } from '../../promoter/codes'
import { istPromoter } from '../../promoter/rolle/stand'
import { modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { erneuern } from '../sitzungen'
import { verbundene } from './verbundene'

/** The accounts between which a member goes to and fro without signing in. */
export const konten = modul()

konten.get('/me/konten', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const alle = verbundene(zustand, ich).flatMap((id) => zustand.mitglieder[id] ?? [])
  return c.json<{ konten: Konto[] }>({
    konten: alle.map((eines) => ({
      id: eines.id,
      name: eines.konto.display_name,
      foto: hauptfoto(zustand, eines.id) ?? '',
      art: zustand.konten.firmen[eines.id] ? 'firma' : 'privat',
      rollen: rollen(zustand, eines),
      aktiv: eines.id === ich,
      // One whose contract has ended stands for nobody any more.
      code: (istPromoter(zustand, eines.id) && codeVon(zustand, 'p', eines.id)) || '',
    })),
  })
})

konten.post('/me/konten/:id/wechseln', (c) => {
  const zustand = c.get('zustand')
  // Whoever else's it is, for this member there is no such account.
  const id = verbundene(zustand, c.get('ich').id).find((eines) => eines === c.req.param('id'))
  return c.json(erneuern(c, finden(zustand.mitglieder, id)))
})

const rollen = (zustand: Zustand, { id, konto }: Mitglied): string[] => [
  ...(hatProfil(konto) ? ['kunde'] : []),
  ...(istPromoter(zustand, id) ? ['promoter'] : []),
  ...(zustand.konten.firmen[id] ? ['firma'] : []),
]
