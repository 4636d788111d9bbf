import { WEBSITE } from '@/shell/daten/einstellungen'
import { website } from '@/shell/daten/website'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { landName } from '@/shell/schreibweise/laender'
import { t } from '@/shell/texte'
import type { Verknuepfung } from '../typen'

interface Props extends Verknuepfung {
  laeuft: boolean
  onJa: () => void
  onNein: () => void
}

/** Which computer asks, and what its yes means. */
export const Verknuepfungsfrage = ({ geraet, land, laeuft, onJa, onNein }: Props) => (
  <Karte
    titel={t('wn.app_frage', '{geraet} mit deinem Konto verknüpfen?', { geraet })}
    icon="desktop-outline"
  >
    {land ? (
      <Schrift art="neben" farbe="nebel">
        {t('wn.app_frage_land', 'Standort laut Internet: {land}', { land: landName(land) })}
      </Schrift>
    ) : null}
    <Hinweis
      art="warn"
      text={t(
        'wn.qr_phishing',
        'Scanne nur auf {seite}. Zeigt dir jemand einen QR-Code und verlangt, dass du ihn scannst: nicht scannen — wer ihn zeigt, wäre in deinem Konto.',
        { seite: website(WEBSITE) },
      )}
    />
    <Knopf icon="link" titel={t('wn.app_ja', 'Verknüpfen')} laedt={laeuft} onPress={onJa} />
    <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} disabled={laeuft} onPress={onNein} />
  </Karte>
)
