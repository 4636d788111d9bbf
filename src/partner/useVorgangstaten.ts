import { useState } from 'react'
import type { Erlebnis } from '@/experiences/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { jaNein } from '@/shell/fragen/jaNein'
import { datumText, wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { terminBeimErlebnis } from './termin'
import type { PartnerAnfrage } from './typen'

type Eines = Pick<Erlebnis, 'start' | 'ende'>

/**
 * What can be done about a booking or a request. `danach` loads how things stand then; on the page of an `erlebnis` they
 * are all for that.
 */
export function useVorgangstaten(danach: () => Promise<unknown>, erlebnis?: Eines) {
  const { tu, fehler } = useTun()
  const [gut, setGut] = useState('')

  const tun = (weg: string, gelungen: string) =>
    tu(async () => {
      setGut('')
      try {
        await api(weg, 'POST')
        setGut(gelungen)
      } finally {
        // A refusal means that things stand differently by now.
        await danach()
      }
    })

  return {
    fehler,
    gut,
    async stornieren(id: string) {
      const ja = await bestaetigen(
        t('abu.storno_frage', 'Buchung stornieren?'),
        t('partnerkarte.stornieren', 'Stornieren'),
        t('abu.storno_text', 'Die Plätze werden wieder frei, der Betrieb bekommt Bescheid.'),
      )
      if (ja) {
        await tun(
          pfad`/me/partner-buchungen/${id}/stornieren`,
          t('abu.storniert', 'Storniert — der Betrieb weiss Bescheid.'),
        )
      }
    },
    async annehmen(a: PartnerAnfrage) {
      if (await passtZum(a, erlebnis)) {
        await tun(
          pfad`/me/partner-anfragen/${a.id}/vorschlag-annehmen`,
          t('abu.angenommen', 'Angenommen — der Betrieb bekommt Bescheid.'),
        )
      }
    },
    async zurueckziehen(id: string) {
      const ja = await bestaetigen(
        t('abu.zurueck_frage', 'Anfrage zurückziehen?'),
        t('abu.zurueckziehen', 'Zurückziehen'),
        t('abu.zurueck_text', 'Der Betrieb sieht, dass du sie zurückgezogen hast.'),
      )
      if (ja) {
        await tun(pfad`/me/partner-anfragen/${id}/zurueckziehen`, t('abu.zurueckgezogen', 'Zurückgezogen.'))
      }
    },
  }
}

/** A table on another day than the experience is asked about first: the others come on the day they know. */
async function passtZum(a: PartnerAnfrage, hier?: Eines): Promise<boolean> {
  const { erlebnis_id, vorschlag_datum: datum = '', vorschlag_zeit: zeit } = a
  // Who can't load it any more takes no part in it.
  const eines =
    hier ?? (erlebnis_id && (await api<Eines>(pfad`/me/erlebnisse/${erlebnis_id}`).catch(() => undefined)))
  if (!eines || terminBeimErlebnis({ datum, zeit }, eines)) return true
  return jaNein({
    titel: t('abu.anderer_tag_frage', 'Euer Event beginnt {start}. Trotzdem annehmen?', {
      start: wann(eines.start),
    }),
    text: t('abu.anderer_tag_text', 'Der Betrieb schlägt {am} vor. Das Event bleibt, wann es ist.', {
      am: [datumText(datum), zeit].filter(Boolean).join(' '),
    }),
    ja: t('partnerkarte.vorschlag_annehmen', 'Vorschlag annehmen'),
  })
}

export type Taten = Pick<ReturnType<typeof useVorgangstaten>, 'stornieren' | 'annehmen' | 'zurueckziehen'>
