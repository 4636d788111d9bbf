import type { Freundschaften } from '@/friends/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useHier } from '../../hier'

interface Props {
  chat: string
  name: string
  user: string
  onZu: () => void
}

/** Chooses a friend to introduce to the other person. */
export function Empfehlen({ chat, name, user, onZu }: Props) {
  const { daten, fehler } = useDaten<Freundschaften>('/me/freundschaften')
  const { auffrischen, melden } = useHier()
  const freunde = daten?.freunde.filter(({ user_id }) => user_id !== user)
  const empfehlen = (user_id: string) => {
    onZu()
    api(pfad`/me/chats/${chat}/empfehlen`, 'POST', { user_id }).then(
      () => auffrischen(),
      (grund: Error) => melden(grund.message),
    )
  }
  return (
    <Dialog titel={t('gc.empf_titel', 'Ich kenne jemanden für dich')} onZu={onZu}>
      <Schrift art="neben" farbe="nebel">
        {t('gc.empf_text', 'Wähle einen Freund, den du {name} vorstellen willst. Er erfährt davon nichts.', {
          name,
        })}
      </Schrift>
      {freunde?.map((freund) => (
        <Knopf key={freund.user_id} leise titel={freund.name} onPress={() => empfehlen(freund.user_id)} />
      ))}
      {freunde?.length === 0 && (
        <Schrift farbe="nebel">{t('gc.empf_leer', 'Noch keine Freunde zum Empfehlen.')}</Schrift>
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Knopf leise titel={t('g.schliessen', 'Schliessen')} onPress={onZu} />
    </Dialog>
  )
}
