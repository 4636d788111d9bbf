import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { t } from '@/shell/texte'
import type { Aufgetaucht } from './haufenVon'
import { KartenAvatar } from './KartenAvatar'
import { statusText } from './statusText'

interface Props {
  glieder?: readonly Aufgetaucht[]
  onWahl: (wer: Aufgetaucht) => void
  onZu: () => void
}

/** Who stands at one place. */
export const HaufenBlatt = ({ glieder, onWahl, onZu }: Props) => (
  <Blatt
    offen={glieder !== undefined}
    titel={t('ka.hier_n', '{n} Freunde hier', { n: glieder?.length ?? 0 })}
    onClose={onZu}
  >
    <Blattrolle>
      {glieder?.map((wer) => (
        <Listenzeile
          key={wer.user_id}
          bild={() => (
            <KartenAvatar ruhig p={{ ...wer, zuletzt_min: undefined }} groesse={44} ich={wer.ich} />
          )}
          name={wer.ich ? t('app.du', 'Du') : wer.name}
          vorschau={statusText(wer)}
          onPress={wer.ich ? undefined : () => onWahl(wer)}
        />
      ))}
    </Blattrolle>
  </Blatt>
)
