import { useEffect, useState } from 'react'
import { beitrittText } from '@/experiences/beitritt'
import type { Erlebnis } from '@/experiences/typen'
import { spueren } from '@/platform/haptik'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Stapel } from '../entdecken/useStapel'
import { kostenText } from '../karten/kartentext'
import type { Antwortart } from '../typen'
import type { Letztes } from './letztes'

export interface Zuruf {
  text: string
  /** An event at whose place the member can reserve. */
  reservieren?: string
}

interface Umgebung {
  stapel: Stapel
  letztes: Letztes
  melden: (text: string) => void
  zurechtlegen: () => void
}

const ZURUF_MS = 5000

/** The answers to events, and the word that follows each for a moment. */
export function useEvents({ stapel, letztes, melden, zurechtlegen }: Umgebung) {
  const gehen = useGehen()
  const [zuruf, setZuruf] = useState<Zuruf>()
  const [partnerBlatt, setPartnerBlatt] = useState<Erlebnis>()

  useEffect(() => {
    if (!zuruf) return
    const ende = setTimeout(() => setZuruf(undefined), ZURUF_MS)
    return () => clearTimeout(ende)
  }, [zuruf])

  async function tun(
    event: Erlebnis,
    art: Antwortart,
    ruf: () => Promise<Erlebnis>,
    text: (neu: Erlebnis) => Zuruf,
  ) {
    melden('')
    stapel.eventAus(event.id)
    letztes.merken({ event, art })
    try {
      const neu = await nacheinander(`wischen ${event.id}`, ruf)
      if (art !== 'nein') spueren('erfolg')
      setZuruf(text(neu))
      return neu
    } catch (fehler) {
      letztes.gescheitert(event.id)
      stapel.eventZurueck(event.id)
      zurechtlegen()
      melden((fehler as Error).message)
    }
  }

  const mitmachen = (event: Erlebnis) =>
    tun(
      event,
      'ja',
      () => api(pfad`/me/erlebnisse/${event.id}/teilnehmen`, 'POST', { zeigen: false }),
      ({ ich, reservieren }) => ({
        text: ich === 'dabei' ? `${beitrittText(ich)} · ${event.titel}` : beitrittText(ich),
        reservieren: reservieren?.length ? event.id : undefined,
      }),
    )

  async function antworten(art: Antwortart, event: Erlebnis) {
    const { partner_event: partner } = event
    if (art === 'ja') {
      if (partner && (kostenText(event) || partner.reservierbar)) setPartnerBlatt(event)
      else await mitmachen(event)
      return
    }
    const weg = pfad`/me/erlebnisse/${event.id}/merken`
    const text =
      art === 'nein'
        ? t('ew.nicht_fuer_mich_ok', 'Nicht für dich — kommt nicht wieder.')
        : t('ew.gemerkt_ok', 'Gemerkt ★')
    const wie = { art: art === 'nein' ? 'weg' : 'gemerkt' }
    const neu = await tun(
      event,
      art,
      () => api(weg, 'PUT', wie),
      () => ({ text }),
    )
    if (art === 'sehr' && neu?.einladen?.freunde) {
      gehen({ pathname: '/erlebnis/[id]', params: { id: event.id, einladen: '1' } })
    }
  }

  async function zuruecknehmen(event: Erlebnis, art: Antwortart) {
    letztes.vergessen(event.id)
    setZuruf(undefined)
    try {
      await nacheinander(`wischen ${event.id}`, () =>
        art === 'ja'
          ? api(pfad`/me/erlebnisse/${event.id}/teilnahme-zuruecknehmen`, 'POST')
          : api(pfad`/me/erlebnisse/${event.id}/merken`, 'DELETE'),
      )
      // The word on the answer may have come only after the tap that took it back.
      setZuruf(undefined)
      await stapel.eventNachVorn(event.id)
      zurechtlegen()
    } catch (fehler) {
      melden((fehler as Error).message)
    }
  }

  return {
    antworten,
    zuruecknehmen,
    zuruf,
    zurufWeg: () => setZuruf(undefined),
    partnerBlatt,
    partnerBlattZu() {
      setPartnerBlatt(undefined)
      zurechtlegen()
    },
    partnerBlattJa() {
      setPartnerBlatt(undefined)
      if (partnerBlatt) mitmachen(partnerBlatt)
    },
  }
}
