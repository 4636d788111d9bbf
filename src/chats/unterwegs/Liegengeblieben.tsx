import { ausgang } from '@/shell/ausgang/ausgang'
import { useWartende } from '@/shell/ausgang/useWartende'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import type { Vorschau } from './vorschau'

/** What was written for a chat that is gone. Nobody else shows it, and until it is dropped each sign-out warns of it. */
export function Liegengeblieben({ chat }: { chat: string }) {
  const offene = useWartende<Vorschau>(chat).filter(({ angekommen }) => !angekommen)
  if (!offene.length) return null
  return (
    <>
      <Schrift art="neben">{t('gc.liegt', 'Das wurde nicht mehr gesendet:')}</Schrift>
      {offene.map(({ id, bild }) => (
        <Schrift key={id} selectable>
          {bild.text || '📎'}
        </Schrift>
      ))}
      <Textknopf
        titel={t('app.verwerfen', 'Verwerfen')}
        onPress={() => offene.map(({ id }) => id).forEach(ausgang.verwerfen)}
      />
    </>
  )
}
