import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Punkt } from '@/friends/Punkt'
import { useAnfragen } from '@/friends/useAnfragen'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Menue, MenueZeile } from '../Menue'
import { useReiterZiele } from './useReiterZiele'

/** The ways on from the inbox to people, with what waits there. */
export function ChatsMenue({ onKontakt }: { onKontakt: () => void }) {
  const [offen, setOffen] = useState(false)
  const anfragen = useAnfragen()
  const ziele = useReiterZiele()
  const wartet = ziele.reduce((summe, { zahl = 0 }) => summe + zahl, anfragen)
  const { me } = useKonto()
  const gehen = useGehen()
  const mehr = t('ea.mehr', 'Mehr')
  const dann = (tun: () => void) => () => {
    setOffen(false)
    tun()
  }
  return (
    <>
      <Rundknopf
        icon="ellipsis-vertical"
        label={wartet ? `${mehr}, ${wartet}` : mehr}
        onPress={() => setOffen(true)}
      >
        <View style={stil.punkt}>
          <Punkt n={wartet} />
        </View>
      </Rundknopf>
      <Menue offen={offen} onZu={() => setOffen(false)}>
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
    </>
  )
}

const stil = StyleSheet.create({ punkt: { position: 'absolute', top: -6, right: -6 } })
