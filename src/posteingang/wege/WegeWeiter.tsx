import type { Ref } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { Posteingang } from '@/chats/zeile/typen'
import { Suchzeile } from '@/friends/hinzufuegen/Suchzeile'
import { ErstInSicht } from '@/platform/liste/ErstInSicht'
import { laeuftNoch } from '@/promoter/einstieg/laeuftNoch'
import { useEinstieg } from '@/promoter/einstieg/useEinstieg'
import { useEinfach } from '@/shell/einfach/einfach'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { nachgeladen } from '@/shell/nachgeladen'
import { WiboPlatz } from '@/shell/wibo/WiboPlatz'
import { Entdecken } from './Entdecken'
import { ReiterKnoepfe } from './ReiterKnoepfe'

const Einstieg = nachgeladen(async () => (await import('@/promoter/einstieg/Einstieg')).Einstieg)
const TeamListe = nachgeladen(async () => (await import('@/friends/hinzufuegen/TeamListe')).TeamListe)
const StatusReihe = nachgeladen(async () => (await import('@/stories/aktuelles/StatusReihe')).StatusReihe)
const VirusAnstecken = nachgeladen(
  async () => (await import('@/promoter/spiel/VirusAnstecken')).VirusAnstecken,
)
const FreundeFindenKarte = nachgeladen(
  async () => (await import('@/friends/finden/FreundeFindenKarte')).FreundeFindenKarte,
)

interface Props {
  einstieg: Posteingang['einstieg']
  /** The list stands beside a talk, which leaves room for the least. */
  daneben: boolean
  /** Where the chats end. */
  anfang: Ref<ViewInstance>
  /** Where the team's people begin, and where they end. */
  team: readonly [Ref<ViewInstance>, Ref<ViewInstance>]
  onKontakt: () => void
  /** Hears how far down the card is that shares the app. */
  onTeilkarte: (y: number) => void
}

/** What one can do once the chats are through: others' news, people to find, the app to share. */
export function WegeWeiter({ einstieg, daneben, anfang, team, onKontakt, onTeilkarte }: Props) {
  const gratis = useFunktionen().an('gratis_chat')
  const einfach = useEinfach()
  // Where the inbox leaves it open, their own record tells.
  const { stand } = useEinstieg(einstieg === undefined)
  const neu = einstieg ?? (stand ? laeuftNoch(stand) : undefined)
  return (
    <View style={stil.wege}>
      <View ref={anfang} />
      {gratis ? (
        <>
          {einfach ? null : (
            <>
              <ReiterKnoepfe />
              <ErstInSicht>
                <StatusReihe />
              </ErstInSicht>
            </>
          )}
          <View>
            <View ref={team[0]} style={stil.davor} />
            <ErstInSicht>
              <TeamListe />
            </ErstInSicht>
            <View ref={team[1]} style={stil.danach} />
          </View>
          <Suchzeile onPress={onKontakt} />
        </>
      ) : null}
      {/* Both lead to the phone book: one of them at a time. */}
      {daneben ? null : neu ? (
        <Einstieg rand />
      ) : einfach ? null : (
        <ErstInSicht>
          <FreundeFindenKarte />
        </ErstInSicht>
      )}
      {daneben ? null : (
        <View onLayout={({ nativeEvent }) => onTeilkarte(nativeEvent.layout.y)} style={stil.rand}>
          <ErstInSicht>
            <VirusAnstecken />
          </ErstInSicht>
        </View>
      )}
      <Entdecken einstieg={neu} />
      <WiboPlatz />
    </View>
  )
}

const stil = StyleSheet.create({
  // The frame of the guide keeps off the words.
  davor: { position: 'absolute', top: -ABSTAND.s },
  danach: { position: 'absolute', bottom: -ABSTAND.s },
  wege: { gap: ABSTAND.xl, paddingTop: ABSTAND.xl },
  rand: { paddingHorizontal: RAND },
})
