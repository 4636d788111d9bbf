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
import { ausgangVon, bericht, haengende, prozent, standVon, steht, type Unterwegs } from './unterwegs'

interface Props {
  alle: readonly Unterwegs[]
  /** Takes what was not sent back onto the canvas. */
  onBearbeiten: () => void
}

/** What the member has posted, until all of it has its outcome. */
export function Versand({ alle, onBearbeiten }: Props) {
  const wartet = haengende(alle)
  const offene = alle.filter(({ angekommen }) => !angekommen)
  async function verwerfen() {
    if (await verwerfenFragen()) for (const { id } of offene) ausgang.verwerfen(id)
  }
  return (
    <Karte titel={titel(alle)}>
      <Streifen rand={0}>
        {alle.map((einer, i) => (
          <Daumen
            key={einer.id}
            medium={{ art: einer.bild.medium.art, uri: einer.ruf.datei?.uri ?? '' }}
            nr={i + 1}
            von={alle.length}
            stand={standVon(einer)}
            schlecht={['abgelehnt', 'fehler'].includes(ausgangVon(einer))}
          />
        ))}
      </Streifen>
      {steht(alle) ? <Hinweis art="fehler" text={bericht(alle)} /> : null}
      {wartet ? <Hinweis text={wartet.grund ?? stocktText()} /> : null}
      {steht(alle) || wartet ? (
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

function titel(alle: readonly Unterwegs[]): string {
  const i = alle.findIndex((einer) => ausgangVon(einer) === 'laeuft')
  const einer = alle[i]
  return einer
    ? t('ew.seg_prozent', 'Story {n} von {von} … {p} %', { n: i + 1, von: alle.length, p: prozent(einer) })
    : t('ew.seg_st_fehler', 'nicht gesendet')
}

const stil = StyleSheet.create({ knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.xl } })
