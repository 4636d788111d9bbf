import { router } from 'expo-router'
import type { BottomTabBarProps } from 'expo-router/js-tabs'
import { useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tastaturHoeren } from '@/platform/tastatur'
import { useEinfach } from '../einfach/einfach'
import { BREITE } from '../masse'
import { hoechstens } from '../schreibweise/hoechstens'
import { t } from '../texte'
import { F } from '../thema'
import { useChatsZahl, useStatusZahl } from './chatsZahl'
import { LeistenKnopf, type Schild } from './LeistenKnopf'
import type { Reiter } from './reiterPlan'
import { reiterZiel } from './reiterZiel'
import { useReiterPlan } from './useReiterPlan'

/** The member's tabs, at the bottom of the screen. */
export function Leiste({ state, navigateToTab }: BottomTabBarProps) {
  const { sichtbar, mehr } = useReiterPlan()
  const einfach = useEinfach()
  const schilder = useSchilder()
  const tastatur = useTastaturOffen()
  const fenster = useWindowDimensions().width
  // On a wide screen the tabs stand below their lists.
  const breite = Math.min(fenster, BREITE.liste)
  const rand = Math.max(useSafeAreaInsets().bottom, 10)

  const alle: (Reiter | 'mehr')[] = mehr.length ? [...sichtbar, 'mehr'] : [...sichtbar]
  const name = state.routes[state.index]?.name
  const offen = mehr.some((reiter) => reiter === name) ? 'mehr' : name

  function oeffnen(reiter: Reiter | 'mehr') {
    if (reiter === 'plus' || reiter === 'kamerareiter') router.navigate(reiterZiel(reiter))
    else navigateToTab(state.routes.find(({ name }) => name === reiter)?.key ?? reiter)
  }

  if (tastatur) return null
  return (
    <View
      role="navigation"
      style={[
        stil.leiste,
        {
          height: (einfach ? 80 : 58) + rand,
          paddingBottom: rand,
        },
        // A breath of the text colour shows on both palettes.
        { backgroundColor: F.pflaume, borderTopColor: `${F.milch}0f` },
      ]}
    >
      <View role="tablist" style={[stil.reiter, { width: breite }]}>
        {alle.map((reiter) => (
          <LeistenKnopf
            key={reiter}
            reiter={reiter}
            offen={reiter === offen}
            breite={breite / alle.length}
            schild={schilder[reiter]}
            onPress={() => oeffnen(reiter)}
          />
        ))}
      </View>
    </View>
  )
}

function useSchilder(): Partial<Record<Reiter | 'mehr', Schild>> {
  const chats = useChatsZahl()
  const status = useStatusZahl()
  return {
    matches: chats
      ? {
          text: hoechstens(99, chats),
          gesprochen: t('pe.ungelesen_n', '{n} ungelesen', { n: chats }),
          grund: F.korall,
          farbe: '#fff',
        }
      : undefined,
    statusreiter: status
      ? {
          text: hoechstens(9, status),
          gesprochen: t('wa.status_neu_zahl', '{n} neue Status', { n: status }),
          grund: F.minze,
          farbe: '#0b2a1b',
        }
      : undefined,
  }
}

function useTastaturOffen(): boolean {
  const [offen, setOffen] = useState(false)
  useEffect(() => tastaturHoeren((hoehe) => setOffen(hoehe > 0)), [])
  return offen
}

const stil = StyleSheet.create({
  leiste: { alignItems: 'center', paddingTop: 6, borderTopWidth: StyleSheet.hairlineWidth },
  reiter: { flex: 1, flexDirection: 'row' },
})
