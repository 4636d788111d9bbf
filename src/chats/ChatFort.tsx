import { useRouter } from 'expo-router'
import type { ReactNode } from 'react'
import { Knopf } from '@/shell/kit/Knopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { t } from '@/shell/texte'
import { Liegengeblieben } from './unterwegs/Liegengeblieben'

/** In the place of a chat that is gone, at least for this member: trying again would not bring it back. */
export function ChatFort({ chat, text, children }: { chat: string; text: string; children?: ReactNode }) {
  const router = useRouter()
  return (
    <Leer icon="chatbubbles" titel={text}>
      <Liegengeblieben chat={chat} />
      {children}
      <Knopf
        leise
        titel={t('pe.zu_chats', 'Zu den Chats')}
        onPress={() => router.dismissTo('/(tabs)/matches')}
      />
    </Leer>
  )
}
