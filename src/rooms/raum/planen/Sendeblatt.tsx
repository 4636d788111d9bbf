import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { verwerfenFragen } from '@/media/senden/verwerfenFragen'
import { api } from '@/shell/daten/api'
import { useEinmal } from '@/shell/daten/useEinmal'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND, RAND } from '@/shell/masse'

export interface BlattProps {
  raumId: string
  onZu: () => void
  onFertig: () => void
}

interface Props extends Omit<BlattProps, 'raumId'> {
  titel: string
  knopf: string
  /** What the room is asked, and by which call. */
  was: object
  weg: string
  /** Whether the same call's list has it already: the reply to an earlier try may have been lost. */
  dortIst: (liste: never) => boolean
  fertig: boolean
  /** Something in it would be lost. */
  begonnen: boolean
  children: ReactNode
}

/** Something for a whole room, until it is sent or given up. */
export function Sendeblatt({
  titel,
  knopf,
  was,
  weg,
  dortIst,
  fertig,
  begonnen,
  onZu,
  onFertig,
  children,
}: Props) {
  const { tu, laeuft, fehler } = useTun()
  const einmal = useEinmal()

  const schliessen = async () => {
    if (!begonnen || (await verwerfenFragen())) onZu()
  }

  const senden = () =>
    void tu(async () => {
      await einmal(
        JSON.stringify(was),
        (name) => api(weg, 'POST', was, { name }),
        async () => (dortIst(await api(weg)) ? {} : undefined),
      )
      onFertig()
    })

  return (
    <Blatt
      offen
      hoch
      titel={titel}
      onClose={() => void schliessen()}
      fehler={fehler}
      fuss={<Knopf titel={knopf} disabled={!fertig} laedt={laeuft} onPress={senden} />}
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>{children}</Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.xl, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
