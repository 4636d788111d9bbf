import { verknuepfcode } from '../../../src/auth/geraet/verknuepfcode'
import type { VerknuepftesGeraet, Verknuepfung } from '../../../src/profile/konto/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { hash } from '../../kennung'
import { text } from '../../lesen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { anmeldungZu, koerper, modul, type Ruf } from '../../umgebung'
import { eigeneWebsite } from '../../website/website'
import { meine, sitzungBeenden } from '../geraete/angemeldete'

/** The member's side: the computers that they have let in. */
export const verknuepfte = modul()

verknuepfte.get('/me/geraete/verknuepft', (c) =>
  c.json<{ geraete: VerknuepftesGeraet[] }>({
    geraete: meine(c)
      .filter(([, { verknuepft, mitglied }]) => verknuepft && mitglied === c.get('ich').id)
      .map(([id, { geraet, zuletzt }]) => ({ id, geraet, zuletzt: serverZeit(zuletzt) })),
  }),
)

verknuepfte.delete('/me/geraete/verknuepft/:id', (c) => {
  sitzungBeenden(c, c.req.param('id'))
  return c.json({ ok: true })
})

verknuepfte.post('/me/geraete/qr/pruefen', async (c) => {
  const { geraet } = (await gemeint(c)).link
  return c.json<Verknuepfung>({ geraet })
})

verknuepfte.post('/me/geraete/qr/bestaetigen', async (c) => {
  const { auth, verknuepfen } = c.get('zustand')
  const { id, link } = await gemeint(c)
  const nun = jetzt()
  auth.sitzungen[link.sitzung] = {
    mitglied: c.get('ich').id,
    geraet: link.geraet,
    seit: nun,
    zuletzt: nun,
    verknuepft: true,
    durch: anmeldungZu(c),
  }
  delete verknuepfen.links[id]
  return c.json({ ok: true })
})

/** The computer behind the link that the call brings: once, and for as long as it waits. */
async function gemeint(c: Ruf) {
  bremsen(c, 'verknuepfen', 60)
  const { qr } = await koerper<{ qr: string }>(c)
  const code = verknuepfcode(text(qr), eigeneWebsite(c))
  if (!code) throw new Abweisung(400, t('abw.qr_fremd', 'Dieser Link ist nicht von VELUN.'))
  const id = hash(code.toUpperCase())
  const link = eintrag(c.get('zustand').verknuepfen.links, id)
  if (!link || jetzt() > link.bis) {
    throw new Abweisung(
      410,
      t('abw.qr_alt', 'Dieser Code gilt nicht mehr. Auf dem Computer steht gleich ein neuer.'),
    )
  }
  return { id, link }
}
