import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Knopf } from '@/shell/kit/Knopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import type { Erlebnis } from '../typen'
import { Albumkarte } from './Albumkarte'
import { Rueckschaukarte } from './Rueckschaukarte'
import type { Album, Rueckschau } from './typen'

/** Before it begins there is nothing to keep, and nothing to say of that. */
const zeigtAlbum = ({ offen, fotos = [], von_mir_verborgen = [] }: Album): boolean =>
  offen || fotos.length + von_mir_verborgen.length > 0

/** What one takes along from an experience: its date, and afterwards its photos. */
export function Erinnern({ e: { id, vorbei, kalender } }: { e: Erlebnis }) {
  const mitAlbum = useFunktionen().an('erlebnis_album')
  const album = useDaten<Album>(mitAlbum ? pfad`/me/erlebnisse/${id}/album` : null)
  const schau = useDaten<Rueckschau>(mitAlbum && vorbei ? pfad`/me/erlebnisse/${id}/rueckblick` : null)
  const laden = () => Promise.all([album.neuLaden(), vorbei && schau.neuLaden()])
  return (
    <>
      {kalender ? (
        <Knopf
          leise
          klein
          icon="calendar"
          titel={t('ewa.kalender', 'In meinen Kalender')}
          onPress={() => void portalOeffnen(pfad`/erlebnis?id=${id}&ics=1`)}
        />
      ) : null}
      {schau.daten ? <Rueckschaukarte r={schau.daten} erlebnis={id} /> : null}
      {album.daten && zeigtAlbum(album.daten) ? (
        <Albumkarte erlebnis={id} album={album.daten} laden={laden} />
      ) : null}
    </>
  )
}
