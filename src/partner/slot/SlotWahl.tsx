import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { slotTag, slotUhr } from '../termin'
import type { Slot } from '../typen'
import { Tage } from './Tage'
import { Wahl } from './Wahl'

interface Props {
  slots: readonly Slot[]
  /** The first day shows while this is none of theirs. */
  tag: string
  setTag: (tag: string) => void
  wahl?: Slot
  setWahl: (slot: Slot) => void
}

/** A business's slots, a day at a time. */
export function SlotWahl({ slots, tag, setTag, wahl, setWahl }: Props) {
  const tage = [...new Set(slots.map(slotTag))].sort()
  const gezeigt = tage.includes(tag) ? tag : tage[0]
  const hier = slots.filter((slot) => slotTag(slot) === gezeigt)
  const zone = hier[0]?.zone
  return (
    <>
      <Tage tage={tage} wahl={gezeigt} setWahl={setTag} />
      <View
        role="radiogroup"
        aria-label={t('partnerkarte.kalender_titel', 'Termin buchen')}
        style={stil.slots}
      >
        {hier.map((slot) => (
          <Wahl
            key={slot.id}
            text={[slotUhr(slot), slot.leistung].filter(Boolean).join(' · ')}
            unter={freiText(slot.frei)}
            an={slot.id === wahl?.id}
            aus={slot.frei < 1}
            onPress={() => setWahl(slot)}
          />
        ))}
      </View>
      {zone ? (
        <Schrift art="klein" farbe="nebel">
          {t('partnerkarte.zone', 'Zeiten in der Ortszeit des Betriebs ({zone}).', { zone })}
        </Schrift>
      ) : null}
    </>
  )
}

function freiText(n: number): string {
  if (n < 1) return t('ic.ausgebucht', 'Alle Plätze vergeben')
  return n === 1 ? t('partnerkarte.frei_1', '1 Platz frei') : t('partnerkarte.frei', '{n} Plätze frei', { n })
}

const stil = StyleSheet.create({
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
