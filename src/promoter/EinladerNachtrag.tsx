import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { EinladerFrage } from './einladerfrage/EinladerFrage'
import type { Einlader, EinladerStand, EinladerTreffer } from './typen'

/** Lets a member name their inviter later, as long as nobody is noted. */
export function EinladerNachtrag() {
  const { daten, status } = useDaten<EinladerStand>('/me/einlader')
  const { tu, fehler } = useTun()
  const [name, setName] = useState('')
  const [niemand, setNiemand] = useState(false)

  const eintragen = ({ art, code, vorname }: EinladerTreffer) =>
    tu(async () => {
      const einlader = await api<Einlader>('/me/einlader', 'POST', { art, code })
      setName(einlader.vorname || vorname)
    })

  function keiner() {
    // Where the back end doesn't keep it, the question comes back with the next visit.
    api('/me/einlader', 'DELETE').catch(() => undefined)
    setNiemand(true)
  }

  const offen = daten?.offen && !niemand
  return (
    <Platz luecke={ABSTAND.s}>
      {name ? (
        <Karte>
          <Schrift art="neben" aria-live="polite">
            {t('ef.nachtrag_ok', 'Danke — {name} ist jetzt als deine Einladung eingetragen.', { name })}
          </Schrift>
        </Karte>
      ) : offen || (!daten && !status) ? (
        <Faltkarte
          name="einlader"
          titel={t('ef.frage', 'Wer hat dich eingeladen?')}
          icon="person-add-outline"
          wartet={fehler !== ''}
        >
          {offen ? (
            <>
              <Schrift art="neben" farbe="nebel">
                {t(
                  'ef.nachtrag_t',
                  'Hat dich jemand zu VELUN eingeladen? Gib die Person hier an — dann gehörst du zu ihrem Team.',
                )}
              </Schrift>
              <EinladerFrage
                angemeldet
                onFertig={(_gewaehlt, einlader) => (einlader ? eintragen(einlader) : keiner())}
              />
              {fehler ? (
                <Schrift role="alert" art="neben" farbe="korall">
                  {fehler}
                </Schrift>
              ) : null}
            </>
          ) : null}
        </Faltkarte>
      ) : null}
    </Platz>
  )
}
