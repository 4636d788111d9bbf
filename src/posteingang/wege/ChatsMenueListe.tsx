import { Menue, MenueZeile } from '@/chats/Menue'
import { Punkt } from '@/shell/kit/Punkt'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { useReiterZiele } from './useReiterZiele'

interface Props {
  offen: boolean
  /** Friendship requests that wait for an answer. */
  anfragen: number
  ziele: ReturnType<typeof useReiterZiele>
  onKontakt: () => void
  onZu: () => void
}

/** The ways on from the inbox to people, with what waits there. */
export function ChatsMenueListe({ offen, anfragen, ziele, onKontakt, onZu }: Props) {
  const { me } = useKonto()
  const gehen = useGehen()
  const dann = (tun: () => void) => () => {
    onZu()
    tun()
  }
  return (
    <Menue offen={offen} onZu={onZu}>
      {/* Whoever only chats has them as a tab. */}
      {me?.nur_chat ? null : (
        <MenueZeile
          icon="people"
          text={t('fs.menue', 'Freunde & Kontakte')}
          rechts={<Punkt n={anfragen} />}
          onPress={dann(() => gehen('/freunde'))}
        />
      )}
      <MenueZeile icon="person-add" text={t('kh.titel', 'Kontakt hinzufügen')} onPress={dann(onKontakt)} />
      <MenueZeile
        icon="people-circle-outline"
        text={t('gc.gruppe_neu', 'Neue Gruppe')}
        onPress={dann(() => gehen('/freunde?gruppe=1'))}
      />
      {ziele.map(({ icon, text, ziel, zahl }) => (
        <MenueZeile
          key={text}
          icon={icon}
          text={text}
          rechts={<Punkt n={zahl} />}
          onPress={dann(() => gehen(ziel))}
        />
      ))}
    </Menue>
  )
}
