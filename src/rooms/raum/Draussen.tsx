import { ChatFort } from '@/chats/ChatFort'
import { Knopf } from '@/shell/kit/Knopf'
import { SelfieKnopf } from '@/shell/kit/SelfieKnopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

/** Why the member can't come in, with the way to what is missing. */
export function Draussen({ chat, text, status }: { chat: string; text: string; status: number }) {
  const { me } = useKonto()
  const gehen = useGehen()
  return (
    <ChatFort chat={chat} text={text}>
      {status === 409 ? (
        <Knopf
          titel={t('ui.wohnort_angeben', 'Wohnort angeben')}
          onPress={() => gehen({ pathname: '/(tabs)/profil', params: { zu: 'standort' } })}
        />
      ) : status !== 403 ? null : me?.selfie_verifiziert ? (
        <Knopf titel={t('ui.zu_raeumen', 'Zu den Räumen')} onPress={() => gehen('/(tabs)/raeume')} />
      ) : (
        <SelfieKnopf klein={false} />
      )}
    </ChatFort>
  )
}
