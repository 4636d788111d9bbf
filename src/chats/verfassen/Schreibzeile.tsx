import { type ComponentProps, useState } from 'react'
import { useFreieHoehe } from '@/platform/useFreieHoehe'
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

/** Lower than this, whoever writes needs all the room there is for what was said. */
const NIEDRIG = 600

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
  const [schreibt, setSchreibt] = useState(false)
  const niedrig = useFreieHoehe() < NIEDRIG
  const aufnahme = useSprachaufnahme({
    onFehler: melden,
    senden(gesagtes) {
      sprechen?.(gesagtes)
      onGesendet()
    },
  })
  const mikro = sprechen && aufnahme
  const eng = niedrig && (schreibt || text !== '' || verfasser.tafel)
  const namen = useErwaehnen(erwaehnenIn, text, verfassen.erwaehnen)

  // Without the text, which would have the button drawn at each key.
  function senden() {
    if (verfassen.senden()) onGesendet()
  }

  return (
    <>
      {einfach && (!eng || aufnahme.laeuft) ? (
        <EinfachChatLeiste medienSenden={medienSenden} mikro={mikro} onFehler={melden} />
      ) : null}
      <Verfasser
        {...verfasser}
        key={begonnen}
        wert={text}
        setWert={textSetzen}
        onSenden={senden}
        fokus={fokus || begonnen > 0}
        eng={eng}
        onSchreibt={setSchreibt}
        onSticker={beilegen}
        mikro={einfach ? undefined : mikro}
        oben={
          <>
            <Bezug
              bearbeitet={bearbeitet}
              antwortAuf={antwortAuf && frageJetzt(antwortAuf, nachrichten, bisEnde)}
              onZu={loslassen}
            />
            {namen}
          </>
        }
      />
    </>
  )
}
