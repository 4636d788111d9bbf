import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { beweisen } from './beweisen'
import { schloss } from './schloss'

interface Props {
  /** It is locked, and its lock not open. */
  zu: boolean
  /** Loads what lies behind. */
  laden: () => Promise<unknown>
  children: ReactNode
}

/** The frame of a chat's screen. What was begun in a locked one stays, out of sight, while a door stands before it. */
export function Chatseite({ zu, laden, children }: Props) {
  const [hierGeoeffnet, setHierGeoeffnet] = useState(false)
  const { tu, laeuft, fehler } = useTun()
  const { top, bottom } = useSafeAreaInsets()

  // Whoever came here by another way than the folder leaves nothing open behind them.
  useEffect(() => (hierGeoeffnet ? schloss.zu : undefined), [hierGeoeffnet])

  const oeffnen = () =>
    tu(async () => {
      if (!(await beweisen())) return
      schloss.auf()
      setHierGeoeffnet(true)
      await laden()
    })

  return (
    <>
      <View
        role="main"
        style={[
          stil.seite,
          { backgroundColor: F.nacht, paddingTop: top, paddingBottom: bottom },
          zu && stil.weg,
        ]}
      >
        {children}
      </View>
      {zu ? (
        <Seite titel="" zurueck="/(tabs)/matches" fehler={fehler} mittig>
          <Leer
            icon="lock-closed"
            titel={t('cs.zu', 'Dieser Chat ist gesperrt')}
            text={t('cs.zu_text', 'Nur du kannst ihn öffnen.')}
          >
            <Knopf titel={t('cs.oeffnen', 'Öffnen')} laedt={laeuft} onPress={oeffnen} />
          </Leer>
        </Seite>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({ seite: { flex: 1 }, weg: { display: 'none' } })
