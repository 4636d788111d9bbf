import type { Posteingang } from '@/chats/zeile/typen'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { useZeittext } from '@/shell/schreibweise/useZeittext'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { listenzeit } from './listenzeit'
import { Ungelesen } from './Ungelesen'

/** The companion's thread, above the conversations with people. */
export function PimoZeile({
  pimo: { wann, text, ungelesen = 0 },
}: {
  pimo: NonNullable<Posteingang['pimo']>
}) {
  const gehen = useGehen()
  const zeit = useZeittext(() => listenzeit(wann))
  const neu = ungelesen > 0
  const stand = neu && t('pe.ungelesen_n', '{n} ungelesen', { n: ungelesen })
  return (
    <Listenzeile
      aria-label={['PIMO', stand].filter(Boolean).join(', ')}
      onPress={() => gehen('/pimo-nachrichten')}
      bild={(groesse) => <Rund name="PIMO" groesse={groesse} />}
      name="PIMO"
      zeit={zeit}
      neu={neu}
      vorschau={text || t('mf.leer_kurz', 'Deine Begleiterin bei VELUN')}
      schild={neu ? <Ungelesen ungelesen={ungelesen} /> : <Icon name="pin" size={16} color={F.nebel} />}
    />
  )
}
