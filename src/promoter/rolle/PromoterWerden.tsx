import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { Abschnitt } from './Abschnitt'
import { antragsseite, nurSelfieFehlt, selfieHinweis } from './antrag'
import type { Rolle } from './typen'

/** What it means to recommend the app for money, and the way to the application. */
export function PromoterWerden({ rolle, onLos }: { rolle: Rolle; onLos: () => void }) {
  const selfie = nurSelfieFehlt(rolle)
  const hinweis = selfieHinweis(rolle)
  return (
    <Abschnitt titel={t('rolle.promoter_titel', 'Promoter werden')}>
      <Schrift art="neben" farbe="nebel">
        {t(
          'rolle.promoter_text',
          'Du bleibst Kunde wie bisher und empfiehlst VELUN nebenbei. Was das heisst:',
        )}
      </Schrift>
      {[
        t(
          'rolle.promoter_p1',
          'Vertrag: ein Antrag mit Adresse und IBAN, zwei Häkchen — kein Einstiegsgeld, kein Mindestumsatz.',
        ),
        t('rolle.promoter_p2', 'Gutschriften: jeden Monat eine Abrechnung für die Zahlungen deiner Kunden.'),
        t(
          'rolle.promoter_p3',
          'Portal: dein Code, deine Links, Material, Team und Abrechnung — hier in deinem Konto.',
        ),
      ].map((punkt) => (
        <Schrift key={punkt} art="neben" farbe="nebel">{`• ${punkt}`}</Schrift>
      ))}
      {selfie ? (
        <Schrift art="neben" staerke={700}>
          {t('rolle.vorgemerkt', 'Dein Antrag ist vorgemerkt ✓ — es fehlt nur noch dein Selfie.')}
        </Schrift>
      ) : hinweis ? (
        <Schrift art="neben">{hinweis}</Schrift>
      ) : null}
      {rolle.promoter === 'antrag_abgelehnt' ? (
        <Schrift art="neben">
          {t('rolle.neu_stellen', 'Dein letzter Antrag wurde nicht angenommen — du kannst ihn neu stellen.')}
        </Schrift>
      ) : null}
      <Knopf
        klein
        icon={selfie ? 'camera' : 'megaphone'}
        titel={
          selfie
            ? t('rolle.gesicht', 'Gesicht jetzt bestätigen')
            : t('rolle.promoter_knopf', 'Promoter werden')
        }
        onPress={() => {
          onLos()
          void portalOeffnen(antragsseite(rolle))
        }}
      />
      <Schrift art="klein" farbe="nebel">
        {t('rolle.app_browser', 'Der Antrag öffnet sich im Browser — schon angemeldet.')}
      </Schrift>
    </Abschnitt>
  )
}
