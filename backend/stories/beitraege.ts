import { eintrag } from '../../src/shell/eintrag'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Beitraege, Beitrag, Rueckblick, Story } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import { eingelassen } from '../auth/geraete/eingelassen'
import { TAG } from '../bremsen'
import { rueckblicke } from '../experiences/album/rueckblick'
import { darfSehen as darfErlebnisSehen } from '../experiences/sichtbar'
import { neueId } from '../kennung'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import type { Lager } from '../lager/lager'
import { text, wahr } from '../lesen'
import { zweitdatei } from '../media/zweitdatei'
import { demostoryDa } from '../saat/stories/storybild'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { archivBis } from './ablauf'
import { storyBremsen } from './anlegen'
import { publikumPruefen } from './annehmen'
import { ausPrivatHolen, meine } from './eigene'
import { erlebnisZu } from './publikum'
import { alleVon, laeuft, laufendeVon } from './sichtbar'
import { eigeneStory, standVon } from './storyFuer'
import type { GespeicherteStory } from './typen'
import { auflageVon, einschliessen, herausholen } from './verschlossen'

type Eine = NurLesbar<GespeicherteStory>

/** All stories that a member has kept. */
export const beitraege = modul()

beitraege.get('/me/beitraege', (c) => {
  const ich = c.get('ich').id
  const alle = alleVon(c.get('zustand'), ich).toSorted(([, a], [, b]) => b.at - a.at)
  const offene = alle.filter(([, { geheim }]) => geheim === undefined)
  const liste = (welche: typeof alle) => welche.map(([id, eine]) => beitrag(c.get('lager'), ich, id, eine))
  return c.json<Beitraege>({
    aktiv: liste(offene.filter(([, eine]) => laeuft(eine))),
    archiv: liste(offene.filter(([, eine]) => !laeuft(eine))),
    album: liste(offene.filter(([, { album }]) => album)),
    // Where there is no PIN yet, whoever holds the device sets one.
    privat: eingelassen(c) ? [] : liste(alle.filter(([, { geheim }]) => geheim !== undefined)),
    rueckblick: rueckblick(c.get('zustand'), ich, offene),
  })
})

/** So long a day goes by its weekday's name. */
const WOCHE = 7 * TAG

/** The experiences of the last week of which there are pictures: in their album, and among the member's stories. */
function rueckblick(zustand: Zustand, ich: string, offene: readonly [string, Eine][]): Rueckblick[] {
  return rueckblicke(zustand, ich).flatMap(({ fotos, ...eines }) => {
    const stories = offene.flatMap(([id, eine]) =>
      eine.fuer === `erlebnis:${eines.erlebnis_id}` && standVon(eine) === 'approved' && eine.dateien.ganz
        ? id
        : [],
    )
    const anzahl = fotos.length + stories.length
    const lange = eines.tag < serverZeit(jetzt() - WOCHE)
    return anzahl && !lange ? { ...eines, anzahl, fotos, stories } : []
  })
}

/** One of them to look at, wherever it lies. */
beitraege.get('/me/stories/:id', (c) => {
  const [id, story] = [c.req.param('id'), meine(c)]
  const overlay = auflageVon(c.get('lager'), id, story)
  return c.json<Story>(eigeneStory(c.get('zustand'), id, { ...story, overlay }))
})

/** The archive keeps what it has: what is shared again is a story of its own. */
beitraege.post('/me/stories/:id/wieder-teilen', async (c) => {
  const { sichtbarkeit, mit_namen } = await koerper<{ sichtbarkeit: string; mit_namen: boolean }>(c)
  const alte = freigegeben(meine(c))
  // Another device may still show it in the archive.
  if (alte.geheim !== undefined) throw ausPrivatHolen()
  for (const name of Object.values(alte.dateien)) await demostoryDa(c, name)

  const [zustand, ich, id] = [c.get('zustand'), c.get('ich').id, c.req.param('id')]
  const laufende = laufendeVon(zustand, ich)
  // Two taps, or two devices, share it once.
  if (laufende.some(([eine, { wieder }]) => eine === id || wieder === id)) return c.json({ ok: true })
  storyBremsen(c)
  const neues = text(sichtbarkeit) || alte.fuer
  // A yes was for those whom it was for.
  const mitNamen = (alte.mitNamen && neues === alte.fuer) || wahr(mit_namen)
  const wie = { sichtbarkeit: neues, mit_namen: String(mitNamen) }
  const fuer = publikumPruefen(zustand, ich, wie, alte.overlay)
  const { art, width, height, dauer, overlay } = alte
  const dateien = Object.entries(alte.dateien).map(([welche, name]) => [welche, zweitdatei(c, name)])
  zustand.stories.stories[neueId()] = {
    ...{ von: ich, at: jetzt(), wieder: id, fuer, stand: 'approved' },
    ...{ art, width, height, overlay: structuredClone(nurLesen(overlay)) as typeof overlay },
    ...(dauer && { dauer }),
    ...(mitNamen && { mitNamen }),
    ...{ dateien: Object.fromEntries(dateien), gesehen: {}, reaktionen: {}, stimmen: {} },
  }
  return c.json({ ok: true })
})

beitraege.put('/me/stories/:id/privat', async (c) => {
  const { privat } = await koerper<{ privat: boolean }>(c)
  for (const name of Object.values(meine(c).dateien)) await demostoryDa(c, name)
  const story = freigegeben(meine(c))
  const [lager, id] = [c.get('lager'), c.req.param('id')]
  if (wahr(privat) !== (story.geheim !== undefined)) {
    if (wahr(privat)) einschliessen(lager, id, story)
    else herausholen(lager, id, story)
  }
  return c.json({ ok: true })
})

function freigegeben(story: GespeicherteStory): GespeicherteStory {
  if (standVon(story) === 'approved') return story
  throw new Abweisung(409, t('ui.st_wird_geprueft', 'Wird geprüft — bitte etwas Geduld.'))
}

function beitrag(lager: Lager, ich: string, id: string, story: Eine): Beitrag {
  const { zustand } = lager
  const overlay = auflageVon(lager, id, story)
  const { art, status, reason, created_at, expires_at, ...eine } = eigeneStory(zustand, id, {
    ...story,
    overlay,
  })
  const { sichtbarkeit, gruppe, im_album, zuschauer, lesebestaetigung, link } = eine
  const [sicht_art, raum] = story.fuer.split(':')
  const ort = overlay.sticker?.find((s) => s.art === 'ort')
  const titel = ereignis(zustand, ich, story, overlay)
  return {
    ...{ id, art, status, reason, created_at, expires_at },
    ...{ sichtbarkeit, gruppe, im_album, zuschauer, lesebestaetigung, link },
    ...{ sicht_art, ...(sicht_art === 'raum' && { raum }) },
    archiv_bis: serverZeit(archivBis(story)),
    ...(overlay.textstatus && { overlay: { textstatus: overlay.textstatus } }),
    ...(ort && 'name' in ort && { ort: ort.name }),
    ...(titel && { event: { titel } }),
  }
}

/** The experience that a story is for, or to which it takes others along. */
function ereignis(zustand: Zustand, ich: string, story: Eine, { sticker }: GespeicherteStory['overlay']) {
  const karte = sticker?.find((s) => s.art === 'komm_mit')
  const id = karte && 'erlebnis_id' in karte ? karte.erlebnis_id : undefined
  const eines = erlebnisZu(zustand, story) ?? eintrag(nurLesen(zustand.experiences.erlebnisse), id)
  return eines && darfErlebnisSehen(zustand, ich, eines) ? eines.titel : undefined
}
