/*
 * Tells a person that joining by phone is still closed, and lets them name who invited them. Each
 * choice goes to `pruefen`, which asks whether that inviter opens the door: then `oeffnen` takes
 * over, otherwise the inviter's name appears, along with the way to register by e-mail.
 */
import { useRef, useState } from 'react'
import { EinladerFrage } from '@/promoter/einladerfrage/EinladerFrage'
import type { EinladerTreffer } from '@/promoter/typen'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { telefonStand } from './telefonStand'

interface Props {
  land: string
  /** The first name of who invited the person, where that did not open the door. */
  einlader: string
  oeffnen: () => void
}

/** In place of the number form while only the invited may join by phone. */
export function NochZu({ land, einlader, oeffnen }: Props) {
  const gehen = useGehen()
  // A ref and not state: after the wait `pruefen` must see the latest choice, not the one of its
  // own render.
  const zuletzt = useRef<EinladerTreffer>(undefined)
  const [name, setName] = useState(einlader)
  const [fehler, setFehler] = useState('')

  async function pruefen(gewaehlt?: EinladerTreffer) {
    zuletzt.current = gewaehlt
    setName('')
    setFehler('')
    // Called without a choice, it only clears name and message, and makes an answer still under
    // way count for nothing.
    if (!gewaehlt) return
    try {
      const { offen } = await telefonStand(gewaehlt)
      // If A is chosen and then B, the late answer about A must neither open the door nor show A's
      // name.
      if (zuletzt.current !== gewaehlt) return
      if (offen) oeffnen()
      else setName(gewaehlt.vorname)
    } catch (grund) {
      // The same goes for a late failure.
      if (zuletzt.current === gewaehlt) setFehler((grund as Error).message)
    }
  }

  return (
    <>
      <Hinweis
        aria-live="polite"
        text={
          name
            ? t(
                'hy.zu_mit_einlader',
                'VELUN Chat startet bald. Registriere dich jetzt mit E-Mail — {name} bleibt dein Einlader.',
                { name },
              )
            : t(
                'hy.zu_einladung',
                'VELUN Chat startet bald – frag die Person, die dich eingeladen hat, nach ihrem Link.',
              )
        }
      />
      <EinladerFrage
        land={land}
        onFertig={(_gewaehlt, treffer) => pruefen(treffer)}
        onOffen={(offen) => {
          // Open again, the question has taken its answer back.
          if (offen) pruefen()
        }}
      />
      <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      {name ? (
        <Knopf
          titel={t('hy.voll', 'Volles VELUN-Profil erstellen')}
          onPress={() => gehen('/(auth)/register')}
        />
      ) : null}
      <Knopf leise titel={t('login.knopf', 'Anmelden')} onPress={() => gehen('/(auth)/login')} />
    </>
  )
}
