import { useEffect, useState } from 'react'
import { SNAP_ZEITEN } from '@/media/grenzen'
import { lesen, schreiben } from '@/platform/speicher/speicher'

const ORT = 'velun_snap_s'

/** How long snaps show: what the member chose last on this device, else five seconds. */
export function useSnapzeit() {
  const [s, setzen] = useState<number>(5)
  useEffect(() => {
    lesen(ORT)
      .then((text) => {
        const gewaehlt = SNAP_ZEITEN.find((zeit) => `${zeit}` === text)
        if (gewaehlt !== undefined) setzen(gewaehlt)
      })
      .catch(() => undefined)
  }, [])
  return {
    s,
    setS(neu: number) {
      setzen(neu)
      schreiben(ORT, `${neu}`).catch(() => undefined)
    },
  }
}
