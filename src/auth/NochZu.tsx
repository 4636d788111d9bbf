import { router } from 'expo-router'
import { useRef, useState } from 'react'
import { EinladerFrage } from '@/promoter/EinladerFrage'
import type { EinladerTreffer } from '@/promoter/typen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import { telefonStand } from './telefonStand'

interface Props {
  land: string
  /** The person came with an invitation, which did not open the door. */
  eingeladen: boolean
  oeffnen: () => void
}

/** In place of the number form while only the invited may join. */
export function NochZu({ land, eingeladen, oeffnen }: Props) {
  const [einlader, setEinlader] = useState<EinladerTreffer>()
  const zuletzt = useRef<EinladerTreffer>(undefined)

  async function beantwortet(_gewaehlt: boolean, person?: EinladerTreffer) {
    zuletzt.current = person
    setEinlader(undefined)
    if (!person) return
    const offen = await telefonStand(person).then(
      (stand) => stand.offen,
      () => false,
    )
    if (zuletzt.current !== person) return
    if (offen) oeffnen()
    else setEinlader(person)
  }

  return (
    <>
      <Hinweis
        text={
          einlader
            ? t(
                'hy.zu_mit_einlader',
                'VELUN Chat startet bald. Registriere dich jetzt mit E-Mail — {name} bleibt dein Einlader.',
                { name: einlader.vorname },
              )
            : t(
                'hy.zu_einladung',
                'VELUN Chat startet bald – frag die Person, die dich eingeladen hat, nach ihrem Link.',
              )
        }
      />
      {eingeladen ? null : (
        <EinladerFrage
          land={land}
          onFertig={beantwortet}
          onOffen={(offen) => {
            // Open again, the question has taken its answer back.
            if (offen) beantwortet(false)
          }}
        />
      )}
      {einlader ? (
        <Knopf
          titel={t('hy.voll', 'Volles VELUN-Profil erstellen')}
          onPress={() => router.push('/(auth)/register')}
        />
      ) : null}
      <Knopf leise titel={t('login.knopf', 'Anmelden')} onPress={oeffnen} />
    </>
  )
}
