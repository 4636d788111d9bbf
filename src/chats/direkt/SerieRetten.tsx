import { StyleSheet } from 'react-native'
import type { Serie } from '@/chats/typen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'

interface Props {
  user: string
  tage?: number
  onGerettet: () => Promise<unknown>
  onFehler: (text: string) => void
}

/** Takes up the days in a row again that the two have just missed. In the header it would leave the name no room. */
export function SerieRetten({ user, tage = 0, onGerettet, onFehler }: Props) {
  const { tu, laeuft } = useTun(onFehler)
  return (
    <Tippflaeche
      role="button"
      disabled={laeuft}
      onPress={() =>
        tu(async () => {
          await api<{ serie: Serie }>(pfad`/me/snaps/serien/${user}/retten`, 'POST')
          await onGerettet()
        })
      }
      style={stil.zeile}
    >
      <Schrift art="neben" staerke={700}>
        🛟 {t('snap.retten', '{n}-Tage-Serie retten', { n: tage })}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  zeile: { alignItems: 'center', justifyContent: 'center', minHeight: TIPP, paddingHorizontal: ABSTAND.m },
})
