import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Titel } from '@/shell/kit/seite/Titel'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { NummerAendern } from './NummerAendern'

/** In place of the sign-up while a number alone makes nobody a member. */
export function NurEmail({ zurueck }: { zurueck: () => void }) {
  const gehen = useGehen()
  return (
    <>
      <Titel text={t('hy.willkommen', 'Willkommen bei VELUN')} />
      <Hinweis text={t('abw.zu', 'Neue Konten gibt es im Moment nur mit einer E-Mail-Adresse.')} />
      <Knopf
        titel={t('hy.voll', 'Volles VELUN-Profil erstellen')}
        onPress={() => gehen('/(auth)/register')}
      />
      <NummerAendern onPress={zurueck} disabled={false} />
    </>
  )
}
