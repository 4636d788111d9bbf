import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Einladen } from './useEinladen'

/** Invites all of the member's WhatsApp contacts at once. */
export function StatusKarte({ wege: { wege, oeffnen } }: { wege: Einladen }) {
  const status = wege.daten?.status
  return (
    <Karte titel={t('kf.status_titel', 'In deinen WhatsApp-Status')}>
      <Schrift art="neben" farbe="nebel">
        {t(
          'kf.status_text',
          'Alle deine WhatsApp-Kontakte sehen deine Einladung auf einmal. Wer tippt, kommt über deinen eigenen Link direkt zu VELUN — und zählt zu dir.',
        )}
      </Schrift>
      <Knopf
        klein
        leise
        titel={t('kf.status_knopf', 'In den Status posten')}
        disabled={!status}
        onPress={() => void (status && oeffnen(status))}
      />
      <Schrift art="klein" farbe="nebel">
        {t('kf.status_hinweis', 'In WhatsApp ganz oben «Mein Status» wählen, dann senden.')}
      </Schrift>
    </Karte>
  )
}
