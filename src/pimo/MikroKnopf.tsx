import { Rundknopf } from '@/shell/kit/Rundknopf'
import { TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  laeuft: boolean
  onPress: () => void
}

/** Begins a recording, and ends it. */
export const MikroKnopf = ({ laeuft, onPress }: Props) => (
  <Rundknopf
    icon={laeuft ? 'stop' : 'mic'}
    label={laeuft ? t('app.stopp', 'Stopp') : t('app.sprechen', 'Sprechen')}
    groesse={TIPP}
    aufBild={laeuft}
    onPress={onPress}
    style={laeuft && { backgroundColor: F.rot }}
  />
)
