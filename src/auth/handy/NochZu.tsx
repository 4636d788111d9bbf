import { useRef, useState } from 'react'
import { EinladerFrage } from '@/promoter/einladerfrage/EinladerFrage'
import type { EinladerTreffer } from '@/promoter/typen'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND } from '@/shell/masse'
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
  const zuletzt = useRef<EinladerTreffer>(undefined)
  const [genuegt, setGenuegt] = useState(!eingeladen)
  const [fehler, setFehler] = useState('')

  async function pruefen(einlader?: EinladerTreffer) {
    zuletzt.current = einlader
    setGenuegt(true)
    setFehler('')
    if (!einlader) return
    try {
      const { offen } = await telefonStand(einlader)
      if (zuletzt.current !== einlader) return
      if (offen) oeffnen()
      else setGenuegt(false)
    } catch (grund) {
      if (zuletzt.current === einlader) setFehler((grund as Error).message)
    }
  }

  return (
    <>
      <Hinweis
        aria-live="polite"
        text={
          genuegt
            ? t(
                'hy.zu_einladung',
                'VELUN Chat startet bald – frag die Person, die dich eingeladen hat, nach ihrem Link.',
              )
            : t(
                'hy.zu_genuegt_nicht',
                'VELUN Chat startet bald. Diese Einladung genügt noch nicht – mit dem Link von Freunden kommst du schon jetzt herein.',
              )
        }
      />
      <EinladerFrage
        land={land}
        onFertig={(_gewaehlt, einlader) => pruefen(einlader)}
        onOffen={(offen) => {
          // Open again, the question has taken its answer back.
          if (offen) pruefen()
        }}
      />
      <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <Knopf leise titel={t('login.knopf', 'Anmelden')} onPress={oeffnen} />
    </>
  )
}
