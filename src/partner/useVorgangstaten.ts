import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { t } from '@/shell/texte'

/** What can be done about a booking or a request. `danach` loads how things stand then. */
export function useVorgangstaten(danach: () => Promise<unknown>) {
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
    annehmen: (id: string) =>
      tun(
        pfad`/me/partner-anfragen/${id}/vorschlag-annehmen`,
        t('abu.angenommen', 'Angenommen — der Betrieb bekommt Bescheid.'),
      ),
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

export type Taten = Pick<ReturnType<typeof useVorgangstaten>, 'stornieren' | 'annehmen' | 'zurueckziehen'>
