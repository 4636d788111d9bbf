import { type ReactNode, use, useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { RollstandCtx } from '../../aussehen/rollstand'
import { ABSTAND, TIPP } from '../../masse'
import { F, R } from '../../thema'
import { useAnkunft } from '../../useAnkunft'
import { Platz } from '../bewegung/Platz'
import { Icon, type IconName } from '../Icon'
import { Karte } from '../Karte'
import { Schrift } from '../Schrift'
import { useZeigen } from '../seite/Rollraum'

interface Props {
  /** By which a way here finds it: `{ pathname, params: { zu: name } }`. */
  name: string
  titel: string
  icon: IconName
  /** How things are, in a few words. */
  stand?: string
  /** It warns, has failed or waits for the member: then it doesn't fold. */
  wartet?: boolean
  /** None while its record is on its way. */
  children?: ReactNode
}

/** Until the screen has come and the card has opened. */
const ANGEKOMMEN_MS = 350

/** A card of settings that is one line until a tap unfolds it. Folded, it forgets what only its content knows. */
export function Faltkarte({ name, titel, icon, stand, wartet = false, children }: Props) {
  const { rolle } = use(RollstandCtx)
  const [auf, setAuf] = useState(rolle.offen.has(name))
  // What it says once it waits no more is read before it folds.
  if (wartet && !auf) setAuf(true)

  function falten(neu: boolean) {
    setAuf(neu)
    if (neu) rolle.offen.add(name)
    else rolle.offen.delete(name)
  }

  const da = Boolean(children)
  const karte = useRef<ViewInstance>(null)
  const zeigen = useZeigen()
  const [gesucht, setGesucht] = useState(false)
  useAnkunft(da ? [name] : [], () => {
    falten(true)
    setGesucht(true)
  })
  useEffect(() => {
    if (!gesucht) return
    const uhr = setTimeout(() => {
      setGesucht(false)
      zeigen(karte.current)
    }, ANGEKOMMEN_MS)
    return () => clearTimeout(uhr)
  }, [gesucht, zeigen])

  return (
    <View ref={karte}>
      <Karte style={stil.karte}>
        <View role="heading" aria-level={2}>
          <Pressable
            role="button"
            aria-expanded={auf}
            disabled={wartet}
            onPress={() => falten(!auf)}
            style={({ pressed }) => [stil.zeile, pressed && { backgroundColor: `${F.milch}08` }]}
          >
            <View style={[stil.kreis, { backgroundColor: `${F.korall}24` }]}>
              <Icon name={icon} size={16} color={F.korallText} />
            </View>
            <View style={stil.worte}>
              <Schrift staerke={700}>{titel}</Schrift>
              {stand ? (
                <Schrift art="neben" farbe="nebel" numberOfLines={1}>
                  {stand}
                </Schrift>
              ) : da ? null : (
                <View style={[stil.kommt, { backgroundColor: F.pflaumeHell }]} />
              )}
            </View>
            {wartet ? null : <Icon name={auf ? 'chevron-up' : 'chevron-down'} size={18} color={F.nebel} />}
          </Pressable>
        </View>
        <Platz>{auf && da ? <View style={stil.inhalt}>{children}</View> : null}</Platz>
      </Karte>
    </View>
  )
}

const stil = StyleSheet.create({
  karte: { gap: 0, padding: 0, overflow: 'hidden' },
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: TIPP + ABSTAND.l,
    paddingVertical: ABSTAND.s,
    paddingHorizontal: ABSTAND.l,
  },
  kreis: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  worte: { flex: 1 },
  // As high as the line that takes its place.
  kommt: { width: '35%', height: 11, marginVertical: 3, borderRadius: R.pille },
  inhalt: { gap: 10, paddingTop: ABSTAND.xs, paddingHorizontal: 18, paddingBottom: 18 },
})
