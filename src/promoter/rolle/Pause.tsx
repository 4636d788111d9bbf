import { useState } from 'react'
import { Linking } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Abschnitt } from './Abschnitt'

const Pausetext = () => (
  <Schrift art="neben" farbe="nebel">
    {t(
      'rolle.pause_text',
      'Dein Link und Code zählen weiter, Guthaben und Abrechnungen bleiben. Pausiert verschwindet nur der Promoter-Reiter — du kannst jederzeit fortsetzen.',
    )}
  </Schrift>
)

export const Pausiert = ({ laeuft, onFortsetzen }: { laeuft: boolean; onFortsetzen: () => void }) => (
  <Abschnitt titel={t('rolle.pausiert_titel', 'Promoter pausiert')}>
    <Pausetext />
    <Knopf klein titel={t('rolle.fortsetzen', 'Promoter fortsetzen')} laedt={laeuft} onPress={onFortsetzen} />
  </Abschnitt>
)

interface Props {
  laeuft: boolean
  /** None for who can only end it. */
  onPausieren?: () => void
  kuendigungAn?: string
}

/** Behind a line: nobody comes for it by accident. */
export function PausierenBeenden({ laeuft, onPausieren, kuendigungAn }: Props) {
  const [offen, setOffen] = useState(false)
  return (
    <Abschnitt>
      <Tippflaeche
        role="button"
        aria-expanded={offen}
        onPress={() => setOffen(!offen)}
        style={{ minHeight: TIPP, justifyContent: 'center' }}
      >
        <Schrift art="neben" staerke={700} farbe="nebel">
          {`${offen ? '▾' : '▸'} ${t('rolle.mehr', 'Promoter pausieren oder beenden')}`}
        </Schrift>
      </Tippflaeche>
      {offen && onPausieren ? (
        <>
          <Pausetext />
          <Knopf
            klein
            leise
            titel={t('rolle.pausieren', 'Promoter pausieren')}
            laedt={laeuft}
            onPress={onPausieren}
          />
        </>
      ) : null}
      {offen && kuendigungAn ? (
        <Schrift art="neben" farbe="nebel">
          {t('rolle.beenden_text', 'Beenden geht nach Vertrag Ziffer 8 per E-Mail an')}{' '}
          <Schrift
            role="link"
            art="neben"
            farbe="korall"
            onPress={() => Linking.openURL(`mailto:${kuendigungAn}`).catch(() => undefined)}
            style={{ textDecorationLine: 'underline' }}
          >
            {kuendigungAn}
          </Schrift>
          {'. '}
          {t(
            'rolle.beenden_guthaben',
            'Was du verdient hast, bleibt: fällige und später fällige Provisionen für deine Kunden werden weiter ausbezahlt. Es wird nichts gelöscht.',
          )}
        </Schrift>
      ) : null}
    </Abschnitt>
  )
}
