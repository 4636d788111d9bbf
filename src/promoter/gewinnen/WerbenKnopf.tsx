import { teilen } from '@/platform/teilen/teilen'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import { useDank } from '../bereich/useDank'

interface Props {
  titel: string
  leise?: boolean
  /** What to send to a business. */
  text: () => Promise<string | undefined>
}

/** A share sheet that fails or is put away leaves everything as it was. */
export function WerbenKnopf({ titel, leise, text }: Props) {
  const { gedankt, danken } = useDank()
  async function werben() {
    const worte = await text()
    if (worte && (await teilen(worte)) === 'kopiert') danken()
  }
  return (
    <Knopf
      klein
      leise={leise}
      icon="share-social-outline"
      titel={gedankt ? t('pr.kopiert', 'Kopiert ✓') : titel}
      onPress={() => werben().catch(() => undefined)}
    />
  )
}
