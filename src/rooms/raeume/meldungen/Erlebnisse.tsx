import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { ErlebnisMeldung } from '../../typen'
import { Raumschalter } from './Raumschalter'

/** In which rooms the member hears of it when somebody plans something nearby. */
export function Erlebnisse({ melden }: { melden: (fehler: string) => void }) {
  const { stand, aendern, speichert } = useAendern(useDaten<ErlebnisMeldung>('/me/erlebnis-meldung'), melden)
  if (!stand?.an || !stand.raeume || !Object.keys(stand.raeume).length) return null
  return (
    <Faltkarte
      name="erlebnis-meldung"
      titel={t('ewz.meldung_titel', 'Erlebnisse in deiner Nähe melden')}
      icon="notifications"
    >
      <Schrift art="neben" farbe="nebel">
        {t(
          'ewz.meldung_text',
          'Plant jemand in einem deiner Räume ein Erlebnis in deiner Nähe, steht ein leiser Hinweis unter «Benachrichtigungen» — höchstens einer pro Tag. Hier schaltest du das je Raum ab; sehen kannst du die Erlebnisse trotzdem.',
        )}
      </Schrift>
      <Raumschalter
        raeume={stand.raeume}
        laeuft={speichert}
        onWechsel={(raum, an) => aendern(() => api('/me/erlebnis-meldung/raum', 'PUT', { raum, an }))}
      />
    </Faltkarte>
  )
}
