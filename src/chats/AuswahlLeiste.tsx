import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useEinfach } from '@/shell/einfach'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { bearbeitbar } from './bearbeitbar'
import { KopfKnopf } from './KopfKnopf'
import { Menue, MenueZeile } from './Menue'
import type { Nachricht } from './typen'

interface Props {
  gewaehlt: readonly Nachricht[]
  darfSchreiben: boolean
  onZu: () => void
  onAntworten: (nachricht: Nachricht) => void
  onBearbeiten: (nachricht: Nachricht) => void
}

/** In the header's place while messages are selected: what can be done with them. */
export function AuswahlLeiste({ gewaehlt, darfSchreiben, onZu, onAntworten, onBearbeiten }: Props) {
  const gross = useEinfach()
  const [menue, setMenue] = useState(false)
  const eine = gewaehlt.length === 1 && !gewaehlt[0]?.geloescht && darfSchreiben ? gewaehlt[0] : undefined
  const dann = (tun: (nachricht: Nachricht) => void) => () => {
    setMenue(false)
    onZu()
    if (eine) tun(eine)
  }
  return (
    <View style={[stil.leiste, { borderBottomColor: F.linie }]}>
      <KopfKnopf name="close" label={t('g.abbrechen', 'Abbrechen')} gross={gross} onPress={onZu} />
      <Text aria-live="polite" style={[stil.zahl, { color: F.milch }]}>
        {gewaehlt.length}
      </Text>
      {eine ? (
        <KopfKnopf
          name="arrow-undo"
          label={t('gc.antworten', 'Antworten')}
          gross={gross}
          onPress={dann(onAntworten)}
        />
      ) : null}
      {eine && bearbeitbar(eine) ? (
        <>
          <KopfKnopf
            name="ellipsis-vertical"
            label={t('ea.mehr', 'Mehr')}
            gross={gross}
            onPress={() => setMenue(true)}
          />
          <Menue offen={menue} onZu={() => setMenue(false)}>
            <MenueZeile text={`✎ ${t('gc.bearbeiten', 'Bearbeiten')}`} onPress={dann(onBearbeiten)} />
          </Menue>
        </>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 57,
    paddingHorizontal: 6,
    borderBottomWidth: 1,
  },
  zahl: { flex: 1, fontSize: 18, fontWeight: '700' },
})
