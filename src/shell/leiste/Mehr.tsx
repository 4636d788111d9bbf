import { router } from 'expo-router'
import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '../kit/Icon'
import { Schrift } from '../kit/Schrift'
import { Seite } from '../kit/seite/Seite'
import { ABSTAND, RAND } from '../masse'
import { t } from '../texte'
import { F, R } from '../thema'
import { REITER_BILD } from './reiterBild'
import type { Reiter } from './reiterPlan'
import { reiterZiel } from './reiterZiel'
import { useReiterPlan } from './useReiterPlan'

/** The tabs for which a crowded bar has no room. */
export function Mehr() {
  const { mehr } = useReiterPlan()
  return (
    <Seite
      kopf={
        <Schrift role="heading" art="reiter" style={stil.titel}>
          {t('lm.titel', 'Mehr')}
        </Schrift>
      }
      style={stil.liste}
    >
      {mehr.map((reiter) => (
        <Zeile key={reiter} reiter={reiter} />
      ))}
      {mehr.length === 0 && <Schrift farbe="nebel">{t('lm.leer', 'Alles hat in der Leiste Platz.')}</Schrift>}
    </Seite>
  )
}

function Zeile({ reiter }: { reiter: Reiter }) {
  const { titel, icon } = REITER_BILD[reiter]
  return (
    <Pressable
      role="button"
      aria-label={titel()}
      onPress={() => router.push(reiterZiel(reiter))}
      style={({ pressed }) => [stil.zeile, { backgroundColor: pressed ? F.pflaumeHell : F.pflaume }]}
    >
      <Icon name={icon[1]} size={24} color={F.korallText} />
      <Schrift staerke={700} style={stil.label}>
        {titel()}
      </Schrift>
      <Icon name="chevron-forward" size={20} color={F.nebel} />
    </Pressable>
  )
}

const stil = StyleSheet.create({
  liste: { gap: ABSTAND.s },
  titel: { paddingHorizontal: RAND, paddingTop: ABSTAND.l },
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 58,
    padding: 16,
    borderRadius: R.mittel,
  },
  label: { flex: 1 },
})
