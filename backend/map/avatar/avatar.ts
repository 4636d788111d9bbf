import type { AvatarStand } from '../../../src/map/avatar/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { AVATAR, STILE } from '../../../src/texts/kennungen/avatar'
import { Abweisung } from '../../Abweisung'
import { heuteGenug, TAG } from '../../bremsen'
import { neueId } from '../../kennung'
import { wahr } from '../../lesen'
import { bildHolen } from '../../profile/bildAntwort'
import { freigegebeneFotos } from '../../profile/hauptfoto'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, nochAngemeldet, type Ruf } from '../../umgebung'
import { figurMalen } from './figur'
import type { Figur, Figuren } from './typen'
import { geaendert, istKategorie, zuegeAus } from './zuege'

const JE_TAG = 30

/** So many steps and figures are kept. */
const SCHRITTE = 12
const GESPEICHERT = 6

/** The figure that stands for a member on the map. Here it is drawn by us, where the service would ask Google. */
export const avatar = modul()

function meine(c: Ruf): Figuren {
  const { figuren } = c.get('zustand').map
  const ich = c.get('ich').id
  figuren[ich] ??= { einwilligung: 0, alle: {}, verlauf: [], gespeichert: [], gezaehlt: { n: 0, bis: 0 } }
  return figuren[ich]
}

const aktiver = (c: Ruf): string | undefined => eintrag(c.get('zustand').media.avatare, c.get('ich').id)

const heute = ({ gezaehlt }: Figuren) => (gezaehlt.bis > jetzt() ? gezaehlt : { n: 0, bis: jetzt() + TAG })

function stand(c: Ruf) {
  const { einwilligung, alle, verlauf, vorschau, gespeichert, gezaehlt } = meine(c)
  const aktiv = aktiver(c)
  return c.json<AvatarStand>({
    hat_foto: freigegebeneFotos(c.get('zustand'), c.get('ich').id).length > 0,
    einwilligung: einwilligung > 0,
    aktiv: aktiv ? { id: aktiv } : null,
    vorschau: vorschau ? { id: vorschau } : null,
    stile: STILE.map((id) => ({ id })),
    optionen: Object.fromEntries(
      Object.entries(AVATAR).map(([kategorie, welche]) => [kategorie, welche.map((id) => ({ id }))]),
    ),
    verlauf: verlauf.map((id) => ({
      id,
      status: id === vorschau ? 'vorschau' : 'alt',
      aenderung: alle[id]?.aenderung,
    })),
    gespeichert: [...gespeichert],
    kontingent: {
      avatar_aenderungen: { zeitraum: 'tag', von: JE_TAG, genutzt: gezaehlt.bis > jetzt() ? gezaehlt.n : 0 },
    },
  })
}

const keiner = () => new Abweisung(404, t('abw.avatar_weg', 'Diesen Avatar gibt es nicht (mehr).'))

avatar.get('/me/avatar', stand)

avatar.post('/me/avatar/erzeugen', async (c) => {
  const { stil, einwilligung } = await koerper<{ stil: string; einwilligung: boolean }>(c)
  const gewaehlt = STILE.find((einer) => einer === stil)
  if (!gewaehlt) throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
  if (wahr(einwilligung)) meine(c).einwilligung ||= jetzt()
  await malen(c, async () => ({ stil: gewaehlt, zuege: await ausFoto(c) }))
  return stand(c)
})

avatar.post('/me/avatar/aendern', async (c) => {
  const { basis, kategorie, option } = await koerper<{ basis: string; kategorie: string; option: string }>(c)
  const { alle, vorschau } = meine(c)
  if (typeof basis !== 'string' || (basis !== vorschau && basis !== aktiver(c))) throw keiner()
  await malen(
    c,
    async () => {
      // An older one has no features of its own yet.
      const bisher = eintrag(alle, basis) ?? { stil: '3d' as const, zuege: await ausFoto(c) }
      const zuege = istKategorie(kategorie) && geaendert(bisher.zuege, kategorie, option)
      if (!zuege) throw new Abweisung(400, t('abw.unlesbar', 'Diese Angabe können wir so nicht lesen.'))
      return { stil: bisher.stil, zuege, aenderung: `${kategorie}:${option}` }
    },
    basis,
  )
  return stand(c)
})

/** The features that the member's photo tells. */
async function ausFoto(c: Ruf) {
  const [foto] = freigegebeneFotos(c.get('zustand'), c.get('ich').id)
  if (foto) return zuegeAus(await bildHolen(c, foto))
  throw new Abweisung(409, t('ka.av_ohne_foto', 'Dafür brauchst du ein freigegebenes Profilbild.'))
}

/** Makes a new preview; one that comes of another goes on with its steps. */
async function malen(c: Ruf, ausdenken: () => Promise<Figur>, aus?: string): Promise<void> {
  if (!meine(c).einwilligung) {
    throw new Abweisung(
      403,
      t('ka.av_erst_zustimmen', 'Bitte zuerst zustimmen, dass dein Profilfoto an Google (Gemini) geht.'),
    )
  }
  const gezaehlt = heute(meine(c))
  if (gezaehlt.n >= JE_TAG) throw heuteGenug()
  meine(c).gezaehlt = { n: gezaehlt.n + 1, bis: gezaehlt.bis }
  const figur = await ausdenken()
  const bild = await figurMalen(figur.zuege, figur.stil)
  nochAngemeldet(c)
  const eine = meine(c)
  // The consent may have gone meanwhile, and with it every figure.
  if (!eine.einwilligung) throw keiner()
  const id = neueId()
  c.get('lager').dateien.schreiben(id, bild)
  eine.alle[id] = figur
  const bisher = aus === undefined ? [] : eine.verlauf.includes(aus) ? eine.verlauf : [aus]
  eine.verlauf = [...bisher, id].slice(-SCHRITTE)
  eine.vorschau = id
  aufraeumen(c)
}

avatar.post('/me/avatar/zurueck', async (c) => {
  const { id } = await koerper<{ id: string }>(c)
  const eine = meine(c)
  eine.vorschau = eine.verlauf.find((einer) => einer === id)
  if (!eine.vorschau) throw keiner()
  return stand(c)
})

avatar.post('/me/avatar/uebernehmen', async (c) => {
  const { id } = await koerper<{ id: string }>(c)
  const eine = meine(c)
  if (!eine.vorschau || eine.vorschau !== id) throw keiner()
  delete eine.vorschau
  aufDieKarte(c, id)
  return stand(c)
})

avatar.post('/me/avatar/aktivieren', async (c) => {
  const { id } = await koerper<{ id: string }>(c)
  const gewaehlt = meine(c).gespeichert.find((einer) => einer === id)
  if (!gewaehlt) throw keiner()
  aufDieKarte(c, gewaehlt)
  return stand(c)
})

avatar.delete('/me/avatar', (c) => {
  aufDieKarte(c)
  return stand(c)
})

avatar.delete('/me/avatar/einwilligung', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const { dateien } = c.get('lager')
  for (const id of new Set([...Object.keys(meine(c).alle), aktiver(c)])) if (id) dateien.loeschen(id)
  delete zustand.media.avatare[ich]
  delete zustand.map.figuren[ich]
  return stand(c)
})

/** Friends see this one from now on, or the member's photo; the one before stays with the member. */
function aufDieKarte(c: Ruf, id?: string): void {
  const { avatare } = c.get('zustand').media
  const eine = meine(c)
  const bisher = aktiver(c)
  eine.gespeichert = [...(bisher && bisher !== id ? [bisher] : []), ...eine.gespeichert]
    .filter((einer) => einer !== id)
    .slice(0, GESPEICHERT)
  if (id) avatare[c.get('ich').id] = id
  else delete avatare[c.get('ich').id]
  aufraeumen(c)
}

/** What leads nowhere any more is not kept. */
function aufraeumen(c: Ruf): void {
  const { alle, verlauf, vorschau, gespeichert } = meine(c)
  const gebraucht = [...verlauf, ...gespeichert, vorschau, aktiver(c)]
  for (const id of Object.keys(alle)) {
    if (gebraucht.includes(id)) continue
    delete alle[id]
    c.get('lager').dateien.loeschen(id)
  }
}
