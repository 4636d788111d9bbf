import { useTipp } from '@/shell/einfach/einfach'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { useMikrofon } from '@/shell/ton/useMikrofon'

interface Props {
  mikrofon: Pick<ReturnType<typeof useMikrofon>, 'laeuft' | 'versteht'>
  onPress: () => void
}

/** Begins a recording, and ends it. */
export const MikroKnopf = ({ mikrofon: { laeuft, versteht }, onPress }: Props) => (
  <Rundknopf
    icon={laeuft ? 'stop' : 'mic'}
    label={laeuft ? t('app.stopp', 'Stopp') : t('app.sprechen', 'Sprechen')}
    groesse={useTipp()}
    aufBild={laeuft}
    disabled={versteht}
    onPress={onPress}
    style={laeuft && { backgroundColor: F.rot }}
  />
)
