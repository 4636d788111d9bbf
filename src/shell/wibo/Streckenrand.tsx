import { use, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { BREITE } from '../masse'
import { RahmenCtx, rollkreis, type Strecke } from './rahmen'
import { useZiel } from './useZiel'
import { Rand } from './Zielrand'

/** Rows come, and a screen that opens moves: nothing tells of either. */
const NACHMESSEN_MS = 1000

const KLEINSTE = 40

const oben = (stueck: ViewInstance | null): Promise<number | undefined> =>
  new Promise((fertig) => (stueck ? stueck.measureInWindow((_x, y) => fertig(y)) : fertig(undefined)))

/** Two rows: with less in sight the list moves up. */
const GENUG = 150

/** Frames what lies between two marks and neither beyond the screen nor behind Pimo, while the step is about it. */
export const Streckenrand = (strecke: Strecke) => (useZiel(strecke.id) ? <Leuchten {...strecke} /> : null)

function Leuchten({ von, bis, liste }: Strecke) {
  const raum = useRef<ViewInstance>(null)
  const { platz = 0 } = use(RahmenCtx) ?? {}
  const [lage, setLage] = useState({ top: 0, height: 0 })
  const gerollt = useRef(0)
  const gezeigt = useRef(false)

  useEffect(() => {
    const messen = async () => {
      const [beginn, ende, rand] = await Promise.all([
        oben(von.current),
        oben(bis.current),
        oben(raum.current),
      ])
      raum.current?.measure((_x, _y, _breite, hoehe) => {
        if (beginn === undefined || rand === undefined) return
        const top = Math.max(0, beginn - rand)
        const unten = Math.min(hoehe - platz, (ende ?? Number.POSITIVE_INFINITY) - rand)
        const height = Math.max(0, unten - top)
        if (platz && !gezeigt.current) {
          gezeigt.current = true
          if (height < GENUG) liste.current?.zu(gerollt.current + top)
        }
        setLage((bisher) => (bisher.top === top && bisher.height === height ? bisher : { top, height }))
      })
    }
    messen()
    const ende = rollkreis.hoeren((y) => {
      gerollt.current = y
      messen()
    })
    const uhr = setInterval(messen, NACHMESSEN_MS)
    return () => {
      ende()
      clearInterval(uhr)
    }
  }, [von, bis, liste, platz])

  return (
    <View ref={raum} style={stil.raum}>
      {lage.height > KLEINSTE ? (
        <View style={[stil.strecke, lage]}>
          <Rand />
        </View>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  raum: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  strecke: { position: 'absolute', width: '100%', maxWidth: BREITE.liste, alignSelf: 'center', padding: 4 },
})
