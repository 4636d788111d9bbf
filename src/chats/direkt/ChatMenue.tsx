import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FreundKnopf } from '@/friends/FreundKnopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { KopfKnopf } from '../KopfKnopf'
import { Menue, MenueZeile } from '../Menue'
import { ChatSuche } from './ChatSuche'
import { Empfehlen } from './Empfehlen'

interface Props {
  id: string
  name: string
  user?: string
  /** Leads to the other person; none when they are not known. */
  onKontakt?: () => void
}

/** What can be done with a chat as a whole. */
export function ChatMenue({ id, name, user, onKontakt }: Props) {
  const [offen, setOffen] = useState<'menue' | 'suche' | 'empfehlen'>()
  const { an } = useFunktionen()
  const zu = () => setOffen(undefined)
  return (
    <>
      <KopfKnopf name="ellipsis-vertical" label={t('ea.mehr', 'Mehr')} onPress={() => setOffen('menue')} />
      <Menue offen={offen === 'menue'} onZu={zu}>
        {onKontakt ? (
          <MenueZeile
            icon="person-outline"
            text={t('km.ansehen', 'Kontakt ansehen')}
            onPress={() => {
              zu()
              onKontakt()
            }}
          />
        ) : null}
        {an('gratis_chat') ? (
          <MenueZeile
            icon="search"
            // The text brings a sign of its own along.
            text={t('gc.suchen', '🔍 Im Chat suchen').replace('🔍', '').trim()}
            onPress={() => setOffen('suche')}
          />
        ) : null}
        {user && an('gratis_chat') ? (
          <MenueZeile
            icon="heart-outline"
            text={t('gc.empfehlen', '💞 Jemanden empfehlen').replace('💞', '').trim()}
            onPress={() => setOffen('empfehlen')}
          />
        ) : null}
        {user ? (
          <View style={stil.freund}>
            <FreundKnopf klein userId={user} name={name} />
          </View>
        ) : null}
      </Menue>
      {user && offen === 'empfehlen' ? <Empfehlen chat={id} name={name} user={user} onZu={zu} /> : null}
      <ChatSuche id={id} name={name} offen={offen === 'suche'} onZu={zu} />
    </>
  )
}

const stil = StyleSheet.create({ freund: { padding: 12 } })
