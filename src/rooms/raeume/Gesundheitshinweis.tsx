import { Hinweis } from '@/shell/kit/Hinweis'
import { useKonto } from '@/shell/konto/KontoProvider'
import { krisennummern } from '@/shell/notruf'
import { t } from '@/shell/texte'
import { krisenzeile } from '../krisenzeile'

/** Who helps at once in the member's country, where members speak of their health. */
export function Gesundheitshinweis() {
  const { me } = useKonto()
  const text = t('ges.hinweis', 'VELUN ersetzt keine ärztliche Beratung. Im Notfall: {nummern}', {
    nummern: krisenzeile(krisennummern(me?.country ?? '')),
  })
  return <Hinweis art="warn" text={text} />
}
