import { useEffect, useEffectEvent, useState } from 'react'
import { ausgang } from '@/shell/ausgang/ausgang'
import { useWartende } from '@/shell/ausgang/useWartende'
import { abfragen } from '@/shell/daten/abfragen'
import { pfad } from '@/shell/daten/pfad'
import { kennt } from '@/shell/daten/senden/kenntnis'
import { neuerName } from '@/shell/daten/senden/neuerName'
import { useTun } from '@/shell/daten/useTun'
import type { Meldung } from '../Kurzvideos'
import type { KurzvideoGeteilt } from '../typen'
import { statusText } from '../worte'
import { type Entwurf, type Unterwegs, VIDEOS, videoAuftrag } from './unterwegs'
import { videoWaehlen } from './videoWaehlen'

/** A member's new video: picked, prepared, and on its way, which lasts when they leave. */
export function useHochladen(melden: (text: string, art?: Meldung['art']) => void) {
  const [entwurf, setEntwurf] = useState<Entwurf>()
  const unterwegs = useWartende<Entwurf>(VIDEOS)
  const { tu } = useTun(melden)

  // What has its outcome is told once, also when it came while the member was elsewhere.
  const fertige = unterwegs.filter(({ angekommen }) => angekommen)
  const berichten = useEffectEvent(() => {
    for (const { id, antwort, bild } of fertige) {
      const { status, reason } = antwort as KurzvideoGeteilt
      const text = statusText({ status, reason, oeffentlich: bild.oeffentlich })
      melden(text, status === 'rejected' ? 'fehler' : 'ok')
      ausgang.gezeigt(id)
    }
    // The list of one's own may be open, and older.
    abfragen.refetchQueries({ type: 'active' })
  })
  useEffect(() => {
    if (fertige.length) berichten()
  }, [fertige.length])

  const gescheitert = unterwegs.findLast(({ fehler }) => fehler)?.fehler
  useEffect(() => {
    if (gescheitert) melden(gescheitert)
  }, [gescheitert, melden])

  return {
    entwurf,
    setEntwurf,
    unterwegs,

    waehlen: () =>
      void tu(async () => {
        const uri = await videoWaehlen()
        if (uri) setEntwurf({ uri, text: '', raum: '', oeffentlich: false })
      }),

    /** For a film that was refused; fails with what the member is told. */
    async tauschen() {
      const uri = await videoWaehlen()
      if (uri) setEntwurf((bisher) => bisher && { ...bisher, uri, auftrag: undefined, statt: bisher.auftrag })
    },

    hochladen() {
      if (!entwurf) return
      if (entwurf.statt) ausgang.verwerfen(entwurf.statt)
      const auftrag = videoAuftrag(entwurf)
      if (entwurf.auftrag) ausgang.geaendert(entwurf.auftrag, auftrag)
      else ausgang.dazu(auftrag)
      setEntwurf(undefined)
      // Why the last try was refused.
      melden('')
    },

    /** Takes what was refused back into the form. */
    bearbeiten({ id, bild, ruf }: Unterwegs) {
      setEntwurf({ ...bild, uri: ruf.datei?.uri ?? bild.uri, auftrag: id })
    },

    /** It may have left whole by now: then it goes again where it has arrived. */
    abbrechen({ id }: Unterwegs) {
      ausgang.verwerfen(id)
      if (!kennt('X-Velun-Vorgang')) return
      ausgang.dazu({
        id: neuerName(),
        reihe: `${VIDEOS} weg`,
        ruf: { weg: pfad`/me/kurzvideos/versand/${id}`, method: 'DELETE' },
        bild: null,
      })
    },
  }
}
