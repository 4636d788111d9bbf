import type { Rueckschau } from '../../../src/experiences/album/typen'
import { raumnummer } from '../../../src/shell/eigenerRaum'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { nurLesen } from '../../lager/beobachten'
import { funktionAn } from '../../shell/funktionenAn'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { hier } from '../hier'
import { darfSehen, imRaum } from '../sichtbar'
import { belegt, istDabei } from '../teilnehmen'
import type { Eines } from '../typen'
import { adresse, anPruefen } from './album'
import { istVerborgen, jeErlebnis, wieSichtbar } from './sichtbar'

export const rueckblick = modul()

rueckblick.get('/me/erlebnisse/:id/rueckblick', (c) => {
  const { zustand, ich, id, eines } = hier(c)
  anPruefen(c)
  if (!istGewesen(ich, eines)) throw new Abweisung(404, t('abw.weg', 'Das gibt es hier nicht.'))
  const { runde, titel, treffpunkt: ort } = eines
  const raum_id = runde && imRaum(zustand, runde, ich) ? String(raumnummer(runde) ?? '') : ''
  return c.json<Rueckschau>({
    ...{ ort, titel },
    teilnehmende: belegt(eines),
    fotos: schoene(zustand, ich, id, eines).map((nr) => ({ id: nr, url: adresse(nr) })),
    wieder: raum_id !== '' && funktionAn('anlass_planen', c.get('ich')),
    ...(raum_id && { raum_id }),
  })
})

const istGewesen = (ich: string, eines: Eines): boolean =>
  eines.status === 'offen' && eines.ende <= jetzt() && istDabei(eines, ich)

/** Those that show as they are, to everybody who was there. */
const schoene = (zustand: Zustand, ich: string, id: string, eines: Eines): string[] =>
  jeErlebnis(zustand.album.fotos, id).flatMap(([nr, foto]) => {
    const klar = foto.stand === 'approved' && !foto.heikel && !istVerborgen(foto)
    return klar && wieSichtbar(zustand, ich, eines, foto) === 'scharf' ? [nr] : []
  })

/** The days that a member can look back on, the latest first, with the photos of each. */
export const rueckblicke = (zustand: Zustand, ich: string) =>
  Object.entries(nurLesen(zustand.experiences.erlebnisse))
    .filter(([, eines]) => istGewesen(ich, eines) && darfSehen(zustand, ich, eines))
    .sort(([, a], [, b]) => b.start - a.start)
    .map(([erlebnis_id, eines]) => ({
      erlebnis_id,
      tag: serverZeit(eines.start),
      titel: eines.titel,
      fotos: schoene(zustand, ich, erlebnis_id, eines),
    }))
