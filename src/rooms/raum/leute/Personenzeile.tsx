import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FreundKnopf } from '@/friends/FreundKnopf'
import type { Freundschaftsstatus } from '@/friends/typen'
import { Rund } from '@/shell/kit/bild/Rund'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { direktSchreiben } from '../direkt/direktSchreiben'

interface Props {
  raum: string
  userId: string
  name: string
  foto?: string | null
  unter?: string
  freund?: Freundschaftsstatus
  /** The member goes by an alias in this room. */
  anonym?: boolean
  /** Beside the way to write to them. */
  rechts?: ReactNode
}

/** Somebody whom the member meets in a room: a tap unfolds the way to be friends. */
export function Personenzeile({ raum, userId, name, foto, unter, freund, anonym, rechts }: Props) {
  const [offen, setOffen] = useState(false)
  return (
    <View style={stil.person}>
      <Listenzeile
        bild={(groesse) => <Rund name={name} uid={userId} foto={foto} groesse={groesse} />}
        name={name}
        vorschau={unter}
        aria-expanded={offen}
        onPress={() => setOffen(!offen)}
        rechts={
          <>
            <Rundknopf
              icon="chatbubble-ellipses"
              label={`${t('ui.schreiben', 'Schreiben')}: ${name}`}
              onPress={() => direktSchreiben({ raum, userId, name, anonym })}
            />
            {rechts}
          </>
        }
      />
      {offen && (
        <View style={stil.freund}>
          <FreundKnopf klein userId={userId} name={name} stand={freund} />
        </View>
      )}
    </View>
  )
}

const stil = StyleSheet.create({
  person: { width: '100%', maxWidth: BREITE.liste, alignSelf: 'center' },
  // Below the name, not below the picture.
  freund: { paddingLeft: RAND + 56 + ABSTAND.m, paddingRight: RAND, paddingBottom: ABSTAND.m },
})
