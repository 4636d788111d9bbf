import { useState } from 'react'
import type { Datensatz } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Geladen } from '@/shell/kit/seite/Geladen'
import { t } from '@/shell/texte'
import type { MeinErlebnis } from '../erlebnisseBeim'
import { SlotWahl } from '../slot/SlotWahl'
import type { Partner, Slot, Slots } from '../typen'
import { Buchungsblatt } from './Buchungsblatt'
import { gebuchtText } from './gebuchtText'

interface Props {
  partner: Partner
  slots: Datensatz<Slots>
  erlebnisse: readonly MeinErlebnis[]
  beendet: number
  onGebucht: () => Promise<unknown>
}

/** The free slots of a business, of which the member books one. */
export function Kalender({ partner, slots, erlebnisse, beendet, onGebucht }: Props) {
  const [tag, setTag] = useState('')
  const [wahl, setWahl] = useState<Slot>()
  const [offen, setOffen] = useState(false)
  const [gebucht, setGebucht] = useState(false)
  const [fehler, setFehler] = useState('')

  function waehlen(slot?: Slot) {
    setWahl(slot)
    setGebucht(false)
    setFehler('')
  }

  async function fertig(abgewiesen: string) {
    setFehler(abgewiesen)
    setGebucht(!abgewiesen)
    if (abgewiesen) setOffen(false)
    else setWahl(undefined)
    await Promise.all([slots.neuLaden(), onGebucht()])
    // What was refused may be taken by now, or have fewer places; else it stays chosen for another try.
    const frisch = slots.jetzt()?.slots?.filter(({ frei, abgesagt }) => frei > 0 && !abgesagt)
    setWahl((bisher) => frisch?.find(({ id }) => id === bisher?.id))
  }

  return (
    <Karte titel={t('partnerkarte.kalender_titel', 'Termin buchen')} icon="calendar">
      <Schrift art="neben" farbe="nebel">
        {t(
          'partnerkarte.kalender_text',
          'Freie Zeitfenster des Betriebs. Er bestätigt deine Buchung per E-Mail und in VELUN — bezahlt wird vor Ort.',
        )}
      </Schrift>
      <Geladen satz={slots} umrisse="auswahl">
        {({ slots: alle = [] }) => {
          const moegliche = alle.filter(({ abgesagt }) => !abgesagt)
          return (
            <>
              {moegliche.length ? (
                <SlotWahl
                  slots={moegliche}
                  tag={tag}
                  setTag={(neuer) => {
                    setTag(neuer)
                    waehlen()
                  }}
                  wahl={wahl}
                  setWahl={waehlen}
                />
              ) : (
                <Schrift>{t('partnerkarte.kalender_leer', 'Gerade keine freien Termine.')}</Schrift>
              )}
              {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
              {gebucht ? <Hinweis art="ok" text={gebuchtText()} /> : null}
              {moegliche.length ? (
                <Knopf
                  titel={t('partnerkarte.buchen_knopf', 'Buchen')}
                  disabled={!wahl}
                  onPress={() => setOffen(true)}
                />
              ) : null}
            </>
          )
        }}
      </Geladen>
      <Buchungsblatt
        partner={partner}
        slot={wahl}
        offen={offen}
        gebucht={gebucht}
        erlebnisse={erlebnisse}
        beendet={beendet}
        onFertig={fertig}
        onZu={() => setOffen(false)}
      />
    </Karte>
  )
}
