import { useState } from 'react'
import { useOeffnen } from '@/partner/betrieb/useOeffnen'
import { bildadresse } from '@/partner/bildadresse'
import { personenText } from '@/partner/preis'
import { SlotWahl } from '@/partner/slot/SlotWahl'
import type { Slots } from '@/partner/typen'
import { useWunsch } from '@/partner/useWunsch'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Geladen } from '@/shell/kit/seite/Geladen'
import { Textknopf } from '@/shell/kit/Textknopf'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Geladenes } from '../erlebnis/useErlebnis'
import type { Reservierbar } from '../typen'
import { mitAllen, passende, termin } from './regeln'

interface Props {
  e: Geladenes
  betrieb: Reservierbar
  /** It has come through, or was refused, as things stand differently by now. */
  onNeu: (gesendet: boolean) => Promise<unknown>
  onFehler: (fehler: string) => void
}

/** Reserves at one business for as many as take part. */
export function BeimBetrieb({ e, betrieb, onNeu, onFehler }: Props) {
  const { partner_id: id, kalender, buchungslink, anfrage } = betrieb
  const slots = useDaten<Slots>(kalender ? pfad`/partner/${id}/slots` : null)
  const [tag, setTag] = useState('')
  const [wahl, setWahl] = useState('')
  const { tu, laeuft } = useTun(onFehler)
  const { oeffnen, fehler: linkfehler } = useOeffnen()
  // Once the group has a table this piece is gone: each time it comes, nothing has been taken back since.
  const wuenschen = useWunsch(0)
  const gehen = useGehen()

  const senden = (weg: string, wunsch = {}) =>
    void tu(async () => {
      let gesendet = false
      try {
        await wuenschen(
          weg,
          { ...wunsch, erlebnis_id: e.id },
          (v) => v.partner_id === id && v.erlebnis_id === e.id,
        )
        gesendet = true
      } finally {
        await Promise.all([onNeu(gesendet), kalender && slots.neuLaden()])
      }
    })

  return (
    <>
      <Textknopf
        titel={`${betrieb.name} ›`}
        onPress={() => gehen({ pathname: '/betrieb/[id]', params: { id } })}
      />
      <Schrift art="neben" farbe="nebel">
        {t('abu.fuer_alle', 'Für {n} (alle, die dabei sind)', { n: personenText(e.belegt) })}
      </Schrift>
      {kalender ? (
        <Geladen satz={slots} umrisse="auswahl">
          {({ slots: alle = [] }) => {
            const freie = passende(alle, e)
            const gewaehlt = freie.find((slot) => slot.id === wahl)
            return freie.length ? (
              <>
                <SlotWahl
                  slots={freie}
                  tag={tag}
                  setTag={setTag}
                  wahl={gewaehlt}
                  setWahl={(slot) => setWahl(slot.id)}
                />
                <Knopf
                  titel={t('abu.tisch', 'Tisch reservieren')}
                  disabled={!gewaehlt}
                  laedt={laeuft}
                  onPress={() => senden(pfad`/partner/${id}/slots/${wahl}/buchen`)}
                />
              </>
            ) : (
              <Schrift>
                {t('abu.keine_zeit', 'Keine freien Zeitfenster beim Erlebnis — frag für die Gruppe an.')}
              </Schrift>
            )
          }}
        </Geladen>
      ) : null}
      {buchungslink ? (
        <Knopf
          leise
          titel={t('abu.beim_betrieb', 'Beim Betrieb buchen')}
          onPress={() => void oeffnen(bildadresse(buchungslink))}
        />
      ) : null}
      {anfrage ? (
        <Knopf
          leise
          titel={[t('partnerkarte.anfrage_titel', 'Gruppe anfragen'), mitAllen(e, id) && wann(e.start)]
            .filter(Boolean)
            .join(' · ')}
          laedt={laeuft}
          onPress={() =>
            mitAllen(e, id)
              ? senden(pfad`/partner/${id}/anfrage`, termin(e))
              : gehen({ pathname: '/betrieb/[id]', params: { id, erlebnis: e.id } })
          }
        />
      ) : null}
      {linkfehler ? <Hinweis art="fehler" text={linkfehler} /> : null}
    </>
  )
}
