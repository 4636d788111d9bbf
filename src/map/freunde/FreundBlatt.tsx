import { StyleSheet, View } from 'react-native'
import { chatOeffnen } from '@/chats/chatOeffnen'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Kartenfreund } from '../typen'
import { KartenAvatar } from './KartenAvatar'
import { statusText } from './statusText'

/** A friend tapped on the map: how they are, and the way to write to them. */
export function FreundBlatt({ freund, onZu }: { freund?: Kartenfreund; onZu: () => void }) {
  const gehen = useGehen()
  const { tu, laeuft, fehler } = useTun()
  const { emoji = '', text } = freund?.befinden ?? {}
  return (
    <Blatt
      offen={freund !== undefined}
      titel={freund?.name}
      unter={freund && statusText(freund)}
      onClose={onZu}
    >
      {freund && (
        <View style={stil.inhalt}>
          <View style={stil.zeile}>
            <KartenAvatar p={{ ...freund, zuletzt_min: undefined }} groesse={66} />
            {text ? <Schrift style={stil.text}>{`${emoji} ${text}`.trim()}</Schrift> : null}
          </View>
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          <Knopf
            titel={`💬 ${t('gc.schreiben', 'Schreiben')}`}
            laedt={laeuft}
            onPress={() =>
              tu(async () => {
                await chatOeffnen(gehen, freund)
                onZu()
              })
            }
          />
        </View>
      )}
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.l },
  text: { flex: 1 },
})
