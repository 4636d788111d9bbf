import { StyleSheet, View } from 'react-native'
import { Streifen } from '@/media/editor/Streifen'
import { verwerfenFragen } from '@/media/senden/verwerfenFragen'
import { ausgang } from '@/shell/ausgang/ausgang'
import { stocktText } from '@/shell/ausgang/haengt'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Daumen } from './Daumen'
import { ausgangVon, bericht, haengende, standVon, steht, type Unterwegs, ueberschrift } from './unterwegs'

interface Props {
  alle: readonly Unterwegs[]
  /** Takes what was not sent back onto the canvas. */
  onBearbeiten: () => void
}

/** What the member has posted, until all of it has its outcome. */
export function Versand({ alle, onBearbeiten }: Props) {
  const wartet = haengende(alle)
  const offene = alle.filter(({ angekommen }) => !angekommen)
  const worte = steht(alle) ? bericht(alle) : ''
  async function verwerfen() {
    if (await verwerfenFragen()) for (const { id } of offene) ausgang.verwerfen(id)
  }
  return (
    <Karte titel={ueberschrift(alle)}>
      <Streifen rand={0}>
        {alle.map((einer, i) => (
          <Daumen
            key={einer.id}
            medium={{ art: einer.bild.medium.art, uri: einer.ruf.datei?.uri ?? '' }}
            nr={i + 1}
            von={alle.length}
            stand={standVon(einer)}
            schlecht={istSchlecht(einer)}
          />
        ))}
      </Streifen>
      {worte ? <Hinweis art={alle.some(istSchlecht) ? 'fehler' : undefined} text={worte} /> : null}
      {wartet ? <Hinweis text={wartet.grund ?? stocktText()} /> : null}
      {(steht(alle) && offene.length) || wartet ? (
        <View style={stil.knoepfe}>
          {wartet ? null : <Textknopf titel={t('gc.bearbeiten', 'Bearbeiten')} onPress={onBearbeiten} />}
          <Textknopf
            titel={t('gc.nochmals', 'Nochmals')}
            onPress={() => {
              for (const { id } of offene) ausgang.nochmal(id)
            }}
          />
          <Textknopf titel={t('app.verwerfen', 'Verwerfen')} onPress={verwerfen} />
        </View>
      ) : null}
    </Karte>
  )
}

const istSchlecht = (einer: Unterwegs): boolean => ['abgelehnt', 'fehler'].includes(ausgangVon(einer))

const stil = StyleSheet.create({ knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.xl } })
