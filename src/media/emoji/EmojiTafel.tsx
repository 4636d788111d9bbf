import { Blatt } from '@/shell/kit/blatt/Blatt'
import { t } from '@/shell/texte'
import { Tafel } from './Tafel'

interface Props {
  sichtbar: boolean
  onWahl: (emoji: string) => void
  onZu: () => void
}

/** All emojis in a sheet, to choose one. */
export const EmojiTafel = ({ sichtbar, ...tafel }: Props) => (
  <Blatt offen={sichtbar} name={t('emoji.waehlen', 'Emoji auswählen')} onClose={tafel.onZu}>
    <Tafel {...tafel} />
  </Blatt>
)
