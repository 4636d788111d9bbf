import { StyleSheet, View } from 'react-native'
import { GrossesBild } from '@/shell/kit/bild/GrossesBild'
import { Daneben } from '@/shell/kit/blatt/Daneben'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { RundeKnoepfe, type RunderKnopf } from '@/shell/kit/RundeKnoepfe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Rufperson } from './personVon'
import { useWegeZu } from './useWegeZu'

const BREITE = 280

interface Props {
  person?: Rufperson
  onZu: () => void
  onTun: (tat: () => Promise<undefined>) => void
}

/** A closer look at a person in the inbox, and the ways to them. */
export function SchnellKarte({ person, onZu, onTun }: Props) {
  const gehen = useGehen()
  const { nachricht, anruf, video } = useWegeZu(person, onTun)
  if (!person) return null
  const info = () => gehen({ pathname: '/kontakt/[id]', params: { id: person.user_id } })
  const knoepfe: RunderKnopf[] = [
    ...nachricht,
    ...anruf,
    ...video,
    { icon: 'information-circle', text: t('ko.info', 'Info'), tun: info },
  ]
  return (
    <Schicht name={person.name} onZu={onZu}>
      <View style={stil.grund}>
        <Daneben onZu={onZu} />
        <View style={[stil.karte, { backgroundColor: F.nacht }]}>
          <GrossesBild p={person} groesse={BREITE} rund={false} />
          <View style={stil.band}>
            <Schrift staerke={700} farbe="#fff" numberOfLines={1}>
              {person.name}
            </Schrift>
          </View>
          <View style={stil.wege}>
            <RundeKnoepfe
              breite={62}
              knoepfe={knoepfe.map((einer) => ({
                ...einer,
                tun: () => {
                  onZu()
                  einer.tun()
                },
              }))}
            />
          </View>
        </View>
      </View>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  grund: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(10,4,14,.72)' },
  karte: { width: BREITE, borderRadius: R.gross, overflow: 'hidden' },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
    backgroundColor: 'rgba(0,0,0,.35)',
  },
  wege: { paddingVertical: ABSTAND.m },
})
