import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { PartnerAngebote } from '../../typen'
import { Raumschalter } from './Raumschalter'

/** What partner businesses may show the member in their rooms, and tell them of. */
export function Angebote({ melden }: { melden: (fehler: string) => void }) {
  const { stand, aendern, speichert } = useAendern(useDaten<PartnerAngebote>('/me/partner-angebote'), melden)
  if (!stand?.offen) return null
  const { an, raeume = {}, widerspruch } = stand
  return (
    <Faltkarte
      name="partner-angebote"
      titel={t('pangebot.titel', 'Angebote von VELUN-Partnern')}
      icon="storefront"
    >
      <Schrift art="neben" farbe="nebel">
        {t(
          'pangebot.text_neu',
          'Partnerbetriebe (z. B. ein Rafting-Anbieter oder ein Restaurant) können Erlebnisse für einen Raum anbieten. In deinen angekreuzten Räumen siehst du sie in der App, wenn du in ihrer Reichweite bist. Unten schaltest du das je Raum ab. Für Angebote im Umkreis zählt dein freigegebener Standort.',
        )}
      </Schrift>
      <SchalterZeile
        label={t(
          'pangebot.an_neu',
          'Ja, Mitteilungen zu neuen Partner-Angeboten («Benachrichtigungen», Push, Mail)',
        )}
        wert={an}
        setzen={(neu) => aendern(({ version }) => api('/me/partner-angebote', 'PUT', { an: neu, version }))}
      />
      {Object.keys(raeume).length > 0 && (
        <Schrift art="neben" staerke={700}>
          {t('pangebot.raeume_neu', 'Partner-Angebote in der App zeigen — je Raum:')}
        </Schrift>
      )}
      {widerspruch && (
        <Schrift art="neben" farbe="nebel">
          {t(
            'pangebot.widerspruch',
            'Du hast Partner-Angebote früher abgelehnt. Sie bleiben aus, bis du sie hier je Raum wieder einschaltest.',
          )}
        </Schrift>
      )}
      <Raumschalter
        raeume={raeume}
        laeuft={speichert}
        onWechsel={(raum, neu) => aendern(() => api('/me/partner-angebote/raum', 'PUT', { raum, an: neu }))}
      />
    </Faltkarte>
  )
}
