import { useRef } from 'react'
import { EinladerFrage } from '@/promoter/einladerfrage/EinladerFrage'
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
  const zuletzt = useRef<EinladerTreffer>(undefined)

  async function pruefen(einlader?: EinladerTreffer) {
    zuletzt.current = einlader
    const stand = einlader && (await telefonStand(einlader).catch(() => undefined))
    if (stand?.offen && zuletzt.current === einlader) oeffnen()
  }

  return (
    <>
      <Hinweis
        text={t(
          'hy.zu_einladung',
          'VELUN Chat startet bald – frag die Person, die dich eingeladen hat, nach ihrem Link.',
        )}
      />
      {eingeladen ? null : (
        <EinladerFrage
          land={land}
          onFertig={(_gewaehlt, einlader) => pruefen(einlader)}
          onOffen={(offen) => {
            // Open again, the question has taken its answer back.
            if (offen) pruefen()
          }}
        />
      )}
      <Knopf leise titel={t('login.knopf', 'Anmelden')} onPress={oeffnen} />
    </>
  )
}
