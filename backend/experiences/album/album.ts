import { createHash } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import type { Album, Albumfoto, Hinzugefuegt } from '../../../src/experiences/album/typen'
import { BILD_MELDEGRUENDE } from '../../../src/shell/fragen/meldegruende'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { meldeantwort, melden } from '../../chats/meldungen/melden'
import { mitFormular } from '../../hochgeladen/formular'
import { neueId } from '../../kennung'
import { wahr } from '../../lesen'
import { inhaltLesen } from '../../media/chatmedien/annehmen'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { teilAntwort } from '../../media/chatmedien/teilAntwort'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { funktionAn } from '../../shell/funktionenAn'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { alleDabei } from '../eventchat'
import { hier } from '../hier'
import { istDort } from '../sichtbar'
import { istDabei } from '../teilnehmen'
import { titelAussen } from '../titelAussen'
import type { Eines } from '../typen'
import {
  aufdeckbar,
  dieses,
  type Eins,
  istVerborgen,
  jeErlebnis,
  kreisMoeglich,
  WIDERSPRUCH_STUNDEN,
  wieSichtbar,
} from './sichtbar'
import type { Foto } from './typen'

const MEGABYTE_MAX = 30

/** So long after it photos still come in. */
const NACHTRAG_MS = 30 * TAG
const JE_ERLEBNIS = 200

/** The photos of those who were there. */
export const album = modul()

album.get('/me/erlebnisse/:id/album', (c) => {
  const { zustand, ich, id, eines } = hier(c)
  anPruefen(c)
  const alle = jeErlebnis(zustand.album.fotos, id)
  return c.json<Album>({
    teilnehmer: istDabei(eines, ich),
    fotos: alle.flatMap(([nr, foto]) => {
      const wie = ich in foto.verborgen ? undefined : wieSichtbar(zustand, ich, eines, foto)
      return wie ? [alsFoto(ich, eines, nr, foto, wie === 'unscharf')] : []
    }),
    von_mir_verborgen: alle.flatMap(([nr, foto]) =>
      ich in foto.verborgen && wieSichtbar(zustand, ich, eines, foto) ? [{ id: nr, url: adresse(nr) }] : [],
    ),
    kreis_moeglich: kreisMoeglich(eines),
    widerspruch_stunden: WIDERSPRUCH_STUNDEN,
    offen: istOffen(zustand, ich, eines),
    ich_gastgeber: eines.gastgeber === ich,
  })
})

export const adresse = (id: string): string => `/me/album/${id}`

const alsFoto = (ich: string, eines: Eines, id: string, foto: Eins, unscharf: boolean): Albumfoto => ({
  id,
  url: adresse(id),
  von_mir: foto.von === ich,
  oeffentlich: foto.raumSeit !== undefined,
  unscharf,
  heikel: foto.heikel === true,
  aufdecken: aufdeckbar(ich, eines, foto),
  verborgen: istVerborgen(foto),
  status: foto.stand ?? 'review',
})

const istOffen = (zustand: Zustand, ich: string, eines: Eines): boolean =>
  eines.status === 'offen' &&
  eines.start <= jetzt() &&
  jetzt() < eines.ende + NACHTRAG_MS &&
  istDort(zustand, ich, eines)

album.post('/me/erlebnisse/:id/album', async (c) => {
  const offen = () => {
    const da = hier(c)
    anPruefen(c)
    if (!istOffen(da.zustand, da.ich, da.eines)) {
      throw new Abweisung(403, t('abw.album_zu', 'Fotos legen alle dazu, die dabei waren, ab dem Beginn.'))
    }
    if (jeErlebnis(da.zustand.album.fotos, da.id).length >= JE_ERLEBNIS) {
      throw new Abweisung(409, t('abw.album_voll', 'Dieses Album ist voll.'))
    }
    return da
  }
  offen()
  bremsen(c, 'album', 60)
  const { inhalt, abdruck, oeffentlich } = await mitFormular(c, MEGABYTE_MAX, async ({ texte, datei }) => ({
    inhalt: await inhaltLesen(c, datei),
    abdruck: createHash('sha256')
      .update(await readFile(datei))
      .digest('base64url'),
    oeffentlich: texte.oeffentlich === 'true',
  }))
  const { art, befund, dateien } = inhalt
  if (art !== 'foto' || befund.grund) {
    bytesLoeschen(c, { dateien })
    return c.json<Hinzugefuegt>({ status: 'rejected', ...(art !== 'foto' && { reason: nurFotos() }) })
  }
  // They may have left while it came in.
  const { zustand, ich, id, eines } = offen()
  // The reply to the first try was lost, and they have picked it again.
  const schon = jeErlebnis(zustand.album.fotos, id).find(
    ([, foto]) => foto.von === ich && foto.abdruck === abdruck,
  )
  if (schon) {
    bytesLoeschen(c, { dateien })
    return c.json<Hinzugefuegt>({ status: schon[1].stand ?? 'review' })
  }
  const foto: Foto = {
    ...{ erlebnis: id, von: ich, at: jetzt(), dateien, abdruck, verborgen: {} },
    // What may show naked skin people look at first.
    ...(befund.nackt ? { heikel: true } : { stand: 'approved' }),
  }
  zustand.album.fotos[neueId()] = foto
  if (oeffentlich && !foto.heikel && kreisMoeglich(eines)) demRaumZeigen(zustand, foto, eines)
  return c.json<Hinzugefuegt>({ status: foto.stand ?? 'review' })
})

const nurFotos = () => t('abw.nur_fotos', 'Ins Album kommen nur Fotos.')

/** Who is on it can object only if they hear of it: once for all photos that come together. */
function demRaumZeigen(zustand: Zustand, foto: Foto, eines: Eines): void {
  const gesagt = jeErlebnis(zustand.album.fotos, foto.erlebnis).some(
    ([, { von, raumSeit = 0 }]) => von === foto.von && jetzt() - raumSeit < TAG / 24,
  )
  foto.raumSeit = jetzt()
  if (gesagt) return
  for (const wer of alleDabei(zustand, eines)) {
    if (wer === foto.von) continue
    mitteilen(zustand, wer, { art: 'erlebnis.album', erlebnis_id: foto.erlebnis, wer: eines.gastgeber }, () =>
      t('push.album', 'Neue Fotos sieht bald auch der Raum. Bist du drauf und willst das nicht? {titel}', {
        titel: titelAussen(eines),
      }),
    )
  }
}

album.get('/me/album/:id', async (c) => {
  const { foto, eines, wie, ich } = diesesFoto(c)
  const unscharf = c.req.query('v') === 'unscharf'
  if (!unscharf && wie === 'unscharf' && !aufdeckbar(ich, eines, foto)) throw bildWeg()
  const { ganz, unscharf: weich = ganz } = foto.dateien
  c.header('Vary', 'Authorization', { append: true })
  return teilAntwort(c, unscharf ? weich : ganz, {
    'Content-Type': 'image/jpeg',
    // Somebody may hide it at any time.
    'Cache-Control': 'private, no-store',
  })
})

album.put('/me/album/:id/raum', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  const { foto, eines, ich, zustand } = diesesFoto(c)
  if (foto.von !== ich) throw bildWeg()
  if (!wahr(an)) delete foto.raumSeit
  else if (foto.heikel || !kreisMoeglich(eines)) {
    throw new Abweisung(403, t('abw.album_raum', 'Dieses Foto bleibt bei denen, die dabei waren.'))
  } else if (foto.raumSeit === undefined) demRaumZeigen(zustand, foto, eines)
  return c.json({ ok: true })
})

album.put('/me/album/:id/nicht-zeigen', async (c) => {
  const { an } = await koerper<{ an: boolean }>(c)
  const { foto, ich } = diesesFoto(c)
  // Who has hidden it with another account, which has become one with this, can show it again.
  if (foto.von === ich && !(ich in foto.verborgen)) {
    throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  }
  const schon = ich in foto.verborgen
  if (wahr(an) !== schon) foto.einwaende = (foto.einwaende ?? 0) + (schon ? -1 : 1)
  if (wahr(an)) foto.verborgen[ich] ??= jetzt()
  else delete foto.verborgen[ich]
  return c.json({ ok: true })
})

album.post('/me/album/:id/melden', async (c) => {
  const { grund, text } = await koerper<{ grund: string; text: string }>(c)
  const { foto, ich } = diesesFoto(c)
  if (foto.von === ich) throw new Abweisung(400, t('abw.nur_andere', 'Das geht nur bei anderen.'))
  const was = { art: 'albumfoto', id: c.req.param('id') } as const
  const beleg = { at: foto.at, worte: 'Album', datei: foto.dateien.ganz, typ: 'image/jpeg', was }
  melden(c, foto.von, grund, text, { gruende: BILD_MELDEGRUENDE, belege: [beleg] })
  return c.json(meldeantwort(grund))
})

album.delete('/me/album/:id', (c) => {
  const { foto, eines, ich, zustand } = diesesFoto(c)
  if (foto.von !== ich && eines.gastgeber !== ich) throw bildWeg()
  bytesLoeschen(c, foto)
  delete zustand.album.fotos[c.req.param('id')]
  return c.json({ ok: true })
})

function diesesFoto(c: Ruf<'/me/album/:id'>) {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const gefunden = dieses(zustand, ich, c.req.param('id'))
  if (!gefunden) throw bildWeg()
  return { zustand, ich, ...gefunden }
}

const bildWeg = () => new Abweisung(404, t('abw.bild_weg', 'Dieses Bild gibt es nicht (mehr).'))

export function anPruefen(c: Ruf): void {
  if (!funktionAn('erlebnis_album', c.get('ich'))) throw bildWeg()
}
