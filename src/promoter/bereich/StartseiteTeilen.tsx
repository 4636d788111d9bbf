import { useDaten } from '@/shell/daten/useDaten'
import { Strichcode } from '@/shell/kit/bild/Strichcode'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { Linkknoepfe } from './Linkknoepfe'
import type { PromoterLinks } from './typen'

/** The link to the start page, also to be shown as a code from phone to phone. */
export function StartseiteTeilen() {
  const { daten } = useDaten<PromoterLinks>('/promoter/me')
  const link = daten?.links?.start
  if (!link) return null
  const qr = daten.qr?.start
  return (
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
      {qr ? <Strichcode bild={qr} /> : null}
      <Linkknoepfe link={link} />
    </Faltkarte>
  )
}
