import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'

/** The way back to the number, at the end of each step after it. */
export const NummerAendern = ({ onPress, disabled }: { onPress: () => void; disabled: boolean }) => (
  <Knopf leise klein titel={t('hy.nummer_aendern', 'Nummer ändern')} onPress={onPress} disabled={disabled} />
)
