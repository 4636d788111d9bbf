import { openAsBlob } from 'node:fs'
import { dirname } from 'node:path'
import { KURZVIDEO_MAX_S, KURZVIDEO_TEXT_MAX } from '../../../src/discover/videos/grenzen'
import type { KurzvideoGeteilt } from '../../../src/discover/videos/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { versandPruefen } from '../../chats/schreiben/textPruefen'
import { bildLesen } from '../../hochgeladen/bildLesen'
import { mitFormular } from '../../hochgeladen/formular'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { aufenthalt } from '../../map/ort'
import { bytesLoeschen } from '../../media/chatmedien/chatmedien'
import { filmDazu } from '../../media/chatmedien/filme'
import { befundVon } from '../../media/chatmedien/pruefung'
import { ersterBlick, filmformat, videoUnlesbar } from '../../media/chatmedien/video'
import { reihe } from '../../reihe'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { ortAus } from '../umkreis'
import { zeigenPruefen, zugangPruefen } from './dieses'
import { grundVon } from './kurzvideoFuer'
import { offeneRaeume, status } from './sichtbar'
import type { GespeichertesVideo } from './typen'

/** A minute in the best quality that a phone records. */
const MEGABYTE_MAX = 600
const JE_ZEHN_MINUTEN = 20

/** As large as any phone shows it. */
const STILL = { width: 1080, height: 1920, fit: 'inside', withoutEnlargement: true } as const

const anDerReihe = reihe(2)

/** Takes a film as it comes from a member. What takes long happens after the reply. */
export async function videoAnnehmen(c: Ruf): Promise<KurzvideoGeteilt> {
  bremsen(c, 'kurzvideo', JE_ZEHN_MINUTEN)
  const zustand = c.get('zustand')
  const von = c.get('ich').id
  const { texte, inhalt } = await mitFormular(c, MEGABYTE_MAX, async ({ texte, datei }) => ({
    texte,
    inhalt: await filmLesen(c, datei),
  }))
  const { videos, geloeschte } = zustand.kurzvideos
  const versand = versandPruefen(texte.versand)
  const schon = Object.entries(nurLesen(videos)).find(
    ([, eines]) => versand && eines.von === von && eines.versand === versand,
  )
  const zurueckgenommen = Object.values(geloeschte).some(
    (eines) => eines.von === von && eines.versand === versand,
  )
  if (schon || zurueckgenommen) {
    bytesLoeschen(c, inhalt)
    return schon ? geteilt(...schon) : { id: '', status: 'review' }
  }
  // A lot may have changed while the film was on its way.
  const oeffentlich = texte.oeffentlich === 'true'
  if (oeffentlich) zeigenPruefen(c)
  else zugangPruefen(c)
  const { befund, dauer, dateien } = inhalt
  const id = neueId()
  const video: GespeichertesVideo = {
    ...{ von, at: jetzt(), text: (texte.text ?? '').trim().slice(0, KURZVIDEO_TEXT_MAX) },
    ...wo(zustand, von),
    ...raumVon(zustand, von, texte.raum),
    oeffentlich,
    ...(versand && { versand }),
    ...(dauer && { dauer }),
    // What may show naked skin people look at first.
    ...(!befund.nackt && { stand: befund.grund ? 'rejected' : 'approved' }),
    dateien,
    ...{ herzen: {}, ausgeblendet: {}, kommentare: [] },
  }
  if (befund.grund) bytesLoeschen(c, video)
  else video.film = filmDazu(c, dateien.ganz)
  videos[id] = video
  return geteilt(id, video)
}

/** Stores a film as it came, with its first picture, by which the review goes. */
async function filmLesen(c: Ruf, datei: string) {
  const format = await filmformat(datei)
  if (!format) throw new Abweisung(415, videoUnlesbar())
  const { dauer, still } = await anDerReihe(c, () =>
    ersterBlick(datei, dirname(datei), format, KURZVIDEO_MAX_S),
  )
  const gelesen = await bildLesen(c, await openAsBlob(still))
  const bild = await gelesen.resize(STILL).jpeg({ quality: 85 }).toBuffer()
  const namen = { ganz: neueId(), still: neueId() }
  const { dateien } = c.get('lager')
  dateien.uebernehmen(namen.ganz, datei)
  dateien.schreiben(namen.still, bild)
  return { dauer, befund: await befundVon(bild), dateien: namen }
}

const geteilt = (id: string, video: Parameters<typeof status>[0]): KurzvideoGeteilt => ({
  id,
  status: status(video),
  ...(video.stand === 'rejected' && { reason: grundVon(video) }),
})

function raumVon(zustand: Zustand, von: string, raum = ''): { raum?: string } {
  if (!raum) return {}
  if (offeneRaeume(zustand, von).includes(raum)) return { raum }
  throw new Abweisung(403, t('abw.nicht_im_raum', 'In diesem Raum bist du nicht.'))
}

/** No nearer than some kilometres, and nowhere for whoever has switched their place off. */
function wo(zustand: Zustand, von: string): Pick<GespeichertesVideo, 'wo'> {
  const punkt = ortAus(zustand, von) ? undefined : aufenthalt(zustand, von)?.punkt
  const grob = (grad: number) => Math.round(grad * 10) / 10
  return punkt ? { wo: { lat: grob(punkt.lat), lon: grob(punkt.lon) } } : {}
}
