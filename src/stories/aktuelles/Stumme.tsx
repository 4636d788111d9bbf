import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { vor } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { SegmentRing } from '../ring/SegmentRing'
import type { Statusperson } from '../typen'
import { zuStory } from '../zuStory'

/** Whom the member has muted: folded away, and to be found again. */
export function Stumme({ stumm }: { stumm: readonly Statusperson[] }) {
  const [auf, setAuf] = useState(false)
  const gehen = useGehen()
  return (
    <View>
      <Tippflaeche role="button" aria-expanded={auf} onPress={() => setAuf(!auf)} style={stil.kopf}>
        <Schrift art="neben" staerke={700} farbe="nebel">
          {`${t('wa.ak_stumm', 'Stummgeschaltet')} (${stumm.length})`}
        </Schrift>
        <Icon name={auf ? 'chevron-up' : 'chevron-down'} size={18} color={F.nebel} />
      </Tippflaeche>
      {auf
        ? stumm.map((person) => {
            const { user_id, name, neueste } = person
            return (
              <Listenzeile
                key={user_id}
                blass
                bild={(groesse) => <Kreis person={person} groesse={groesse} />}
                name={name}
                vorschau={vor(neueste)}
                aria-label={`${t('ew.story_von', 'Story von {name}', { name })}, ${vor(neueste)}`}
                onPress={() => gehen(zuStory(person, stumm))}
              />
            )
          })
        : null}
    </View>
  )
}

/** Somebody's picture in a ring that tells how many stories they have, none of them new. */
function Kreis({ person, groesse }: { person: Statusperson; groesse: number }) {
  const { user_id, name, foto, anzahl } = person
  const rund = (innen: number) => <Rund name={name} uid={user_id} foto={foto} groesse={groesse - innen} />
  if (anzahl > 1) {
    return (
      <SegmentRing groesse={groesse} anzahl={anzahl}>
        {rund(10)}
      </SegmentRing>
    )
  }
  const ring = { width: groesse, height: groesse, borderRadius: groesse / 2, borderColor: F.linie }
  return <View style={[stil.kreis, ring]}>{rund(8)}</View>
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: TIPP,
    paddingHorizontal: RAND,
    gap: ABSTAND.s,
  },
  kreis: { alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
})
