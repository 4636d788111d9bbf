import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { FLUESSE, type Fluss } from '@/shell/wibo/typen'
import { WiboZiel } from '@/shell/wibo/WiboZiel'
import type { PromoterLinks } from './typen'

interface Props {
  /** Whom Pimo leads by the link that shows. */
  fluss?: Fluss
  onLinks: (links: PromoterLinks, fluss?: Fluss) => void
}

/** Sends Pimo along with the promoter's link, to lead whoever joins by it. */
export function WiboMitsenden({ fluss, onLinks }: Props) {
  const [fehler, setFehler] = useState('')
  const letzte = useRef(fluss)

  async function waehlen(neu?: Fluss) {
    letzte.current = neu
    setFehler('')
    try {
      const links = await api<PromoterLinks>(pfad`/wibo/links?wibo=${neu ?? ''}`)
      // Of quick choices the last one counts, whichever reply comes first.
      if (letzte.current === neu) onLinks(links, neu)
    } catch (grund) {
      if (letzte.current === neu) setFehler((grund as Error).message)
    }
  }

  return (
    <WiboZiel id="portal-wibo" style={stil.block}>
      <SchalterZeile
        rolle="checkbox"
        label={t('wibo.mitsenden', 'PIMO mitsenden')}
        wert={fluss !== undefined}
        setzen={(an) => waehlen(an ? 'kunde' : undefined)}
      />
      {fluss ? (
        <Chipwahl
          name={t('wibo.mitsenden', 'PIMO mitsenden')}
          werte={FLUESSE.map((einer) => [einer, t(`wibo.w_${einer}`, einer)])}
          wert={fluss}
          onWahl={waehlen}
        />
      ) : null}
      <Schrift art="klein" farbe="nebel">
        {t(
          'wibo.mitsenden_t',
          'PIMO führt deine Leute Schritt für Schritt durch die Registrierung. Der Link bleibt deiner — die Zuordnung ändert sich nicht.',
        )}
      </Schrift>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </WiboZiel>
  )
}

const stil = StyleSheet.create({
  block: { gap: ABSTAND.s },
})
