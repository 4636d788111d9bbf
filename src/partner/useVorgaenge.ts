import { useState } from 'react'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { t } from '@/shell/texte'
import type { PartnerAnfrage, PartnerBuchung } from './typen'

export interface Vorgaenge {
  buchungen: PartnerBuchung[]
  anfragen: PartnerAnfrage[]
}

/** Both lists come together, so that they never tell of different moments. */
async function beide(): Promise<Vorgaenge> {
  try {
    const [{ buchungen = [] }, { anfragen = [] }] = await Promise.all([
      api<Partial<Vorgaenge>>('/me/partner-buchungen'),
      api<Partial<Vorgaenge>>('/me/partner-anfragen'),
    ])
    return { buchungen, anfragen }
  } catch (fehler) {
    if (!(fehler instanceof ApiFehler) || fehler.status !== 404) throw fehler
    throw new ApiFehler(404, t('abu.noch_nicht', 'Diese Funktion gibt es für dein Konto noch nicht.'))
  }
}

/** What the member has booked and asked for at businesses, and what they can do about it. */
export function useVorgaenge(danach?: () => Promise<unknown>) {
  const satz = useDaten<Vorgaenge>('/me/partner-buchungen', { laden: beide })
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
        await Promise.all([satz.neuLaden(), danach?.()])
      }
    })

  return {
    satz,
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

export type Taten = Pick<ReturnType<typeof useVorgaenge>, 'stornieren' | 'annehmen' | 'zurueckziehen'>
