import type { Radarwahl } from '@/rooms/typen'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Hinweis } from '@/shell/kit/Hinweis'
import { t } from '@/shell/texte'

/** Brings back to the radar whom a room of theirs has taken off it; nobody else sees it. */
export function Radarschalter() {
  const { stand, aendern, speichert, fehler } = useAendern(useDaten<Radarwahl>('/me/raeume/radar'))
  if (!stand?.noetig) return null
  return (
    <>
      <Einstellung
        titel={t('app.radar_an', 'Im Umkreis-Radar bleiben')}
        unter={t(
          'app.radar_an_t',
          'Ein geschützter Raum nimmt dich sonst heraus. Andere sehen dort nie, warum.',
        )}
        an={stand.an}
        laeuft={speichert}
        onWechsel={(an) => aendern(() => api('/me/raeume/radar', 'PUT', { an }))}
        letzte
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}
