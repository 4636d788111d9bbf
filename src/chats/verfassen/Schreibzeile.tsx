import type { ComponentProps } from 'react'
import { useEinfach } from '@/shell/einfach/einfach'
import { useHier } from '../hier'
import type { Nachricht } from '../typen'
import { Bezug } from './Bezug'
import { EinfachChatLeiste } from './EinfachChatLeiste'
import { frageJetzt } from './frageJetzt'
import { useEntwurf } from './useEntwuerfe'
import { useErwaehnen } from './useErwaehnen'
import { useSprachaufnahme } from './useSprachaufnahme'
import type { Verfassen } from './useVerfassen'
import { Verfasser } from './Verfasser'

interface Props
  extends Pick<
    ComponentProps<typeof Verfasser>,
    'platz' | 'tafel' | 'onTafel' | 'onMedien' | 'plus' | 'onStandort'
  > {
  verfassen: Verfassen
  /** The chat whose members can be mentioned. */
  erwaehnenIn?: string
  /** Those of the chat: one of them may be answered. */
  nachrichten?: readonly Nachricht[]
  /** They are the latest. */
  bisEnde: boolean
  fokus: boolean
  onGesendet: () => void
}

/** What the member writes in a chat. The draft is read here and not in the talk, which a key would draw too. */
export function Schreibzeile({
  verfassen,
  erwaehnenIn,
  nachrichten,
  bisEnde,
  fokus,
  onGesendet,
  ...verfasser
}: Props) {
  const { text, bearbeitet, antwortAuf } = useEntwurf(verfassen.entwuerfe)
  const { begonnen, textSetzen, beilegen, loslassen, sprechen, medienSenden } = verfassen
  const { melden } = useHier()
  const einfach = useEinfach()
  const aufnahme = useSprachaufnahme({
    onFehler: melden,
    senden(gesagtes) {
      sprechen?.(gesagtes)
      onGesendet()
    },
  })
  const mikro = sprechen && aufnahme
  const erwaehnen = useErwaehnen(erwaehnenIn, text, textSetzen)

  function senden() {
    if (!verfassen.senden(erwaehnen.erwaehnt(text))) return
    erwaehnen.leeren()
    onGesendet()
  }

  return (
    <>
      {einfach ? <EinfachChatLeiste medienSenden={medienSenden} mikro={mikro} onFehler={melden} /> : null}
      <Verfasser
        {...verfasser}
        key={begonnen}
        wert={text}
        setWert={textSetzen}
        onSenden={senden}
        fokus={fokus || begonnen > 0}
        onSticker={beilegen}
        mikro={einfach ? undefined : mikro}
        oben={
          <>
            <Bezug
              bearbeitet={bearbeitet}
              antwortAuf={antwortAuf && frageJetzt(antwortAuf, nachrichten, bisEnde)}
              onZu={loslassen}
            />
            {erwaehnen.liste}
          </>
        }
      />
    </>
  )
}
