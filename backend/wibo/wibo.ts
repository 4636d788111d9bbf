import type { Fluss, WiboMini, WiboStand, WiboWeiter } from '../../src/shell/wibo/typen'
import { Abweisung } from '../Abweisung'
import { bremsen, VIELE } from '../bremsen'
import { hash } from '../kennung'
import { nurLesen } from '../lager/beobachten'
import { text, wahr } from '../lesen'
import { teilAntwort } from '../media/chatmedien/teilAntwort'
import { kannSprechen } from '../pimo/sprechen'
import { flussAus, promotercode } from '../promoter/promoterlinks'
import { reihe } from '../reihe'
import { inSprache, sprache, t } from '../texte'
import { angemeldet, koerper, modul, type Ruf } from '../umgebung'
import { filmVon, portraet } from './film'
import { gesagt, liste, schritteVon } from './schritte'
import type { Wegweiser } from './typen'

export const OHNE_FUEHRUNG: Wegweiser = { schritt: '', ausgeblendet: false, fertig: false, aus: false }

/** Pimo leads new people, from the sign-up to their first message. */
export const wibo = modul()

wibo.get('/wibo/start', async (c) => {
  const fluss = flussAus(c.req.query('wibo'))
  return c.json(fluss ? await stand(fluss, OHNE_FUEHRUNG) : { an: false })
})

wibo.get('/wibo/stand', angemeldet, async (c) => {
  const { id } = c.get('ich')
  const meiner = nurLesen(c.get('zustand').wibo)[id] ?? OHNE_FUEHRUNG
  return c.json<WiboStand>({ ...(await stand(meiner.fluss, meiner)), nutzer: id })
})

wibo.post('/wibo/stand', angemeldet, async (c) => {
  const neu = await koerper<WiboWeiter>(c)
  const fluss = nurLesen(c.get('zustand').wibo)[c.get('ich').id]?.fluss ?? flussAus(neu.fluss)
  if (!fluss) throw new Abweisung(409, t('abw.ohne_fuehrung', 'PIMO führt dich gerade nicht.'))
  const meiner = eigener(c)
  meiner.fluss = fluss
  // Another device may be further: nobody is led back.
  const schritte = schritteVon(fluss)
  const wo = schritte.indexOf(text(neu.schritt))
  if (wo > schritte.indexOf(meiner.schritt)) meiner.schritt = schritte[wo] ?? ''
  if (neu.ausgeblendet !== undefined) meiner.ausgeblendet = wahr(neu.ausgeblendet)
  if (wahr(neu.fertig)) meiner.fertig = true
  return c.json({ ok: true })
})

wibo.get('/wibo/mini', angemeldet, (c) => {
  const { fluss, aus = false } = nurLesen(c.get('zustand').wibo)[c.get('ich').id] ?? OHNE_FUEHRUNG
  return c.json<WiboMini>({ an: fluss !== undefined, aus })
})

wibo.put('/wibo/mini', angemeldet, async (c) => {
  const { aus } = await koerper<WiboMini>(c)
  eigener(c).aus = wahr(aus)
  return c.json({ ok: true })
})

wibo.get('/wibo/promoter', angemeldet, (c) => c.json({ an: promotercode(c) !== undefined }))

wibo.get('/wibo/links', angemeldet, (c) => {
  const meiner = promotercode(c, flussAus(c.req.query('wibo')))
  if (!meiner)
    throw new Abweisung(403, t('abw.nur_promoter', 'Das ist für Promoter mit angenommenem Antrag.'))
  return c.json({ links: { start: meiner.links.start }, qr: { start: meiner.qr.start } })
})

let bild: Promise<Buffer> | undefined

wibo.get('/wibo/pimo.png', async (c) => {
  bild ??= portraet()
  const koepfe = { 'Content-Type': 'image/png', 'Cache-Control': 'public, max-age=86400' }
  return c.body(new Uint8Array(await bild), 200, koepfe)
})

/** Who has no account yet looks at them too. */
wibo.get('/wibo/film/:sprache/:datei{[a-z]+\\.mp4}', async (c) => {
  const name = c.req.param('datei').replace(/\.mp4$/, '')
  const datei = await inSprache(c.req.param('sprache'), () => gedreht(c, name))
  return teilAntwort(c, datei, { 'Content-Type': 'video/mp4', 'Cache-Control': 'public, max-age=3600' })
})

const anDerReihe = reihe(1)

/** A film is made when somebody first asks for it, and kept until its words change. */
async function gedreht(c: Ruf, name: string): Promise<string | undefined> {
  const worte = gesagt(name)
  if (!worte) return undefined
  const { dateien } = c.get('lager')
  const spricht = sprache()
  const datei = `wibo-${hash(`${spricht} ${worte}`)}`
  if (await dateien.oeffnen(datei)) return datei
  bremsen(c, 'wibo film', VIELE)
  // Two who ask for the same one at once get the same.
  return anDerReihe(datei, async () => {
    if (await dateien.oeffnen(datei)) return datei
    const film = await filmVon(worte, spricht)
    if (film) dateien.schreiben(datei, film)
    return film && datei
  })
}

function eigener(c: Ruf): Wegweiser {
  const { wibo } = c.get('zustand')
  const { id } = c.get('ich')
  wibo[id] ??= { ...OHNE_FUEHRUNG }
  return wibo[id]
}

async function stand(fluss: Fluss | undefined, wo: Readonly<Wegweiser>): Promise<WiboStand> {
  const { schritt, ausgeblendet, fertig, aus } = wo
  const spricht = await kannSprechen()
  const clip = (name: string) => (spricht ? `/wibo/film/${sprache()}/${name}.mp4` : undefined)
  return {
    an: true,
    fluss: fluss ?? '',
    fertig,
    mini_aus: aus,
    label: 'PIMO',
    portrait: '/wibo/pimo.png',
    schritt,
    ausgeblendet,
    schritte: fluss ? liste(fluss, clip) : [],
  }
}
