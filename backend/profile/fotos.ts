import { createHash } from 'node:crypto'
import type { Sharp } from 'sharp'
import { FOTOS_MAX } from '../../src/profile/grenzen'
import type { AusschnittErsetzt, FotoHochgeladen, ProfilFoto } from '../../src/profile/typen'
import { Abweisung } from '../Abweisung'
import { bildLesen } from '../hochgeladen/bildLesen'
import { hochgeladen } from '../hochgeladen/hochgeladen'
import { neueId } from '../kennung'
import { t } from '../texte'
import { koerper, modul, nochAngemeldet, type Ruf } from '../umgebung'
import { bildAntwort, bildHolen } from './bildAntwort'
import { profilbildGewechselt } from './echtheit/verifikation'
import { darfFirmenlogo, istLogo, logoSetzen } from './firmenlogo'
import { fotoBefund } from './fotoBefund'
import { meins } from './meinProfil'
import type { Foto } from './typen'

/** The member's own photos. Others see them once they are approved. */
export const fotos = modul()

function meinFoto(c: Ruf): Foto {
  const foto = meins(c).fotos.find(({ id }) => id === c.req.param('id'))
  if (!foto) throw new Abweisung(404, t('abw.foto_weg', 'Dieses Foto gibt es nicht (mehr).'))
  return foto
}

const MAENGEL: Record<NonNullable<Foto['mangel']>, () => string> = {
  niemand: () => t('abw.foto_niemand', 'Auf diesem Foto bist du nicht zu erkennen. Zeig uns dein Gesicht.'),
  kind: () => t('abw.foto_kind', 'Fotos mit Kindern zeigen wir nicht.'),
  logo: () => t('abw.foto_logo', 'Das ist ein Logo. Hier gehört ein Foto von dir hin.'),
}

const alsProfilFoto = (c: Ruf, { id, datei, status, mangel }: Foto): ProfilFoto => ({
  id,
  status,
  reason: mangel && MAENGEL[mangel](),
  // Whoever shows their logo has followed the advice.
  ...(mangel === 'logo' &&
    !meins(c).firmenlogo && {
      firmenlogo_tipp: t(
        'abw.foto_als_logo',
        'Dieses Bild sieht nach einem Logo aus. Zeig es als Firmenlogo.',
      ),
    }),
  stand: datei,
})

const alle = (c: Ruf): ProfilFoto[] => meins(c).fotos.map((foto) => alsProfilFoto(c, foto))

/** Puts the photos in place. A new profile picture ends what the selfie has proven, which the reply then says. */
function setzen(c: Ruf, neu: Foto[]): { verifikation_text?: string } {
  const vorher = meins(c).fotos[0]?.datei
  meins(c).fotos = neu
  const verifikation_text = neu[0]?.datei === vorher ? undefined : profilbildGewechselt(c, vorher)
  return { verifikation_text }
}

/** The shape in which profiles show photos. Members crop to it themselves; what comes in another loses its edges. */
const alsFoto = (bild: Sharp): Promise<Buffer> =>
  bild.resize(1200, 1500).flatten({ background: '#fff' }).jpeg({ quality: 85 }).toBuffer()

fotos.get('/me/fotos', (c) => c.json(alle(c)))

fotos.get('/me/fotos/:id/bild', (c) => bildAntwort(c, meinFoto(c).datei))

fotos.post('/me/fotos', async (c) => c.json(await fotoAnnehmen(c)))

/** Puts the picture that the call carries among the member's. */
export async function fotoAnnehmen(c: Ruf): Promise<FotoHochgeladen> {
  const datei = await hochgeladen(c)
  const hash = await hashVon(datei)
  const bild = await bildLesen(c, datei)
  if (darfFirmenlogo(c) && (await istLogo(bild))) {
    return {
      als_firmenlogo: true,
      firmenlogo: await logoSetzen(c, bild),
      text: t('abw.logo_kommt', 'Das ist euer Firmenlogo: Nach kurzer Prüfung steht es als Profilbild.'),
    }
  }
  const inhalt = await alsFoto(bild)

  // Only now, as another upload may have ended while this one was decoded.
  nochAngemeldet(c)
  const bisher = meins(c).fotos
  // Whoever missed the reply sends the picture again, and wants it once.
  const schonDa = bisher.find((foto) => foto.hash === hash)
  if (schonDa) return alsProfilFoto(c, schonDa)
  if (bisher.length >= FOTOS_MAX) {
    throw new Abweisung(
      400,
      t('abw.fotos_voll', 'Mehr als {max} Fotos gehen nicht. Lösche zuerst eines.', { max: FOTOS_MAX }),
    )
  }
  const foto: Foto = { id: neueId(), datei: neueId(), status: 'review', hash }
  c.get('lager').dateien.schreiben(foto.datei, inhalt)
  const folge = setzen(c, [...bisher, foto])

  const feedback = meins(c).einwilligungen.ki && (await fotoBefund(inhalt))
  // Praise can wait until it is asked for, what can still be mended can't.
  const maengel = feedback && feedback.qualitaet !== 'gut'
  return { ...alsProfilFoto(c, foto), ...folge, ...(maengel && { feedback }) }
}

fotos.put('/me/fotos/reihenfolge', async (c) => {
  const { ids } = await koerper<{ ids: string[] }>(c)
  const bisher = meins(c).fotos
  const neu = Array.isArray(ids) ? ids.flatMap((id) => bisher.find((foto) => foto.id === id) ?? []) : []
  if (new Set(neu).size !== bisher.length || neu.length !== bisher.length) {
    throw new Abweisung(
      409,
      t('abw.fotos_anders', 'Deine Fotos haben sich inzwischen geändert. Bitte versuche es noch einmal.'),
    )
  }
  setzen(c, neu)
  return c.json(alle(c))
})

fotos.put('/me/fotos/:id/ausschnitt', async (c) => {
  const datei = await hochgeladen(c)
  const hash = await hashVon(datei)
  const inhalt = await alsFoto(await bildLesen(c, datei))

  nochAngemeldet(c)
  const altes = meinFoto(c)
  const neues: Foto = { id: altes.id, datei: neueId(), status: 'review', hash }
  const { dateien } = c.get('lager')
  dateien.schreiben(neues.datei, inhalt)
  dateien.loeschen(altes.datei)
  const folge = setzen(
    c,
    meins(c).fotos.map((foto) => (foto === altes ? neues : foto)),
  )
  return c.json<AusschnittErsetzt>({ status: neues.status, ...folge })
})

fotos.delete('/me/fotos/:id', (c) => {
  const weg = meinFoto(c)
  setzen(
    c,
    meins(c).fotos.filter((foto) => foto !== weg),
  )
  c.get('lager').dateien.loeschen(weg.datei)
  return c.json({ ok: true })
})

fotos.post('/me/pimo/foto/:id/feedback', async (c) => {
  if (!meins(c).einwilligungen.ki)
    throw new Abweisung(403, t('abw.ki', 'Dafür braucht es die KI-Einwilligung.'))
  return c.json(await fotoBefund(await bildHolen(c, meinFoto(c).datei)))
})

const hashVon = async (datei: File): Promise<string> =>
  createHash('sha256')
    .update(new Uint8Array(await datei.arrayBuffer()))
    .digest('base64url')
