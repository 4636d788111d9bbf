import { useState } from 'react'
import { AussehenBlatt } from '@/chats/aussehen/AussehenBlatt'
import { useChatAussehen } from '@/chats/aussehen/useChatAussehen'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { t } from '@/shell/texte'

/** Leads to the member's own colours for the talk of a room. */
export function Design({ chat }: { chat: string }) {
  const { an } = useChatAussehen(chat)
  const [offen, setOffen] = useState(false)
  return an ? (
    <>
      <KopfKnopf
        name="color-palette-outline"
        label={t('cd.menue', 'Design für diesen Chat')}
        onPress={() => setOffen(true)}
      />
      <AussehenBlatt chat={chat} offen={offen} onZu={() => setOffen(false)} />
    </>
  ) : null
}
