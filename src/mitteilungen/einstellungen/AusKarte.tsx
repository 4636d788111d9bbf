import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'

interface Props {
  /** The system may still be asked; else only its settings help. */
  fragbar: boolean
  einschalten: () => void
}

/** Tells that nothing can reach the member on this phone. */
export const AusKarte = ({ fragbar, einschalten }: Props) => (
  <Karte icon="notifications-off" titel={t('push.aus_titel', 'Benachrichtigungen sind auf diesem Handy aus')}>
    <Schrift farbe="nebel">
      {t('push.aus_text', 'Du verpasst sonst Nachrichten, Anrufe und wenn dich jemand in eine Gruppe holt.')}
    </Schrift>
    <Knopf
      klein
      titel={
        fragbar
          ? t('push.einschalten', 'Auf diesem Handy einschalten')
          : t('push.system', 'Systemeinstellungen öffnen')
      }
      onPress={einschalten}
    />
  </Karte>
)
