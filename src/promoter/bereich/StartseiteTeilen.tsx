import { useState } from 'react'
import { useDaten } from '@/shell/daten/useDaten'
import { Strichcode } from '@/shell/kit/bild/Strichcode'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Fluss } from '@/shell/wibo/typen'
import { WiboZiel } from '@/shell/wibo/WiboZiel'
import { Linkknoepfe } from './Linkknoepfe'
import type { PromoterLinks } from './typen'
import { useWiboPortal } from './useWiboPortal'
import { WiboMitsenden } from './WiboMitsenden'

/** The link to the start page, also to be shown as a code from phone to phone. */
export function StartseiteTeilen() {
  const { daten } = useDaten<PromoterLinks>('/promoter/me')
  const mitWibo = useWiboPortal()
  /** The links with Pimo, and whom they lead. */
  const [gewaehlt, setGewaehlt] = useState<PromoterLinks & { fluss: Fluss }>()
  if (!daten?.links?.start) return null
  const { links, qr } = gewaehlt ?? daten
  const link = links?.start ?? daten.links.start
  return (
    <WiboZiel id="portal-link">
      <Faltkarte
        name="startseite"
        titel={t('pr.start_titel', 'Startseite teilen')}
        stand={t('pr.start_qr', 'Mit QR-Code zum Zeigen')}
        icon="home-outline"
      >
        <Schrift art="neben" farbe="nebel">
          {t(
            'pr.start_text',
            'Dieser Link öffnet die VELUN-Startseite. Wer sich danach registriert, ist dir zugeordnet — jeder Registrieren-Knopf auf der Seite trägt deinen Code.',
          )}
        </Schrift>
        <Schrift selectable staerke={700}>
          {link}
        </Schrift>
        {qr?.start ? (
          <WiboZiel id="portal-qr">
            <Strichcode bild={qr.start} />
          </WiboZiel>
        ) : null}
        <Linkknoepfe link={link} />
        {mitWibo ? (
          <WiboMitsenden
            fluss={gewaehlt?.fluss}
            onLinks={(neue, fluss) => setGewaehlt(fluss && { ...neue, fluss })}
          />
        ) : null}
      </Faltkarte>
    </WiboZiel>
  )
}
