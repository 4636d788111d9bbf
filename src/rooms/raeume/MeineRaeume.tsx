import { StyleSheet, View } from 'react-native'
import { Hinweis } from '@/shell/kit/Hinweis'
import { SelfieKnopf } from '@/shell/kit/SelfieKnopf'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { RaumchatZeile, Themenraum } from '../typen'
import { Themenzeile } from './Themenzeile'

interface Props {
  /** The topics that the member has ticked. */
  aktive: readonly (readonly [raum: string, thema: Themenraum])[]
  chats: readonly RaumchatZeile[]
  onFragen: (raum: string) => void
}

export function MeineRaeume({ aktive, chats, onFragen }: Props) {
  const { me } = useKonto()
  return (
    <>
      <Zwischentitel text={t('ui.meine_raeume', 'Meine Räume')} />
      {aktive.length === 0 ? (
        <View style={stil.rand}>
          <Hinweis
            text={t(
              'ui.keine_raeume',
              'Noch kein Raum angekreuzt. Tipp auf «Was möchtest du?» oder wähle unten ein Thema.',
            )}
          />
        </View>
      ) : (
        me?.selfie_verifiziert === false && (
          <View style={stil.rand}>
            <Hinweis
              art="warn"
              text={t(
                'ui.raeume_selfie',
                'Deine Räume öffnen sich, sobald dein Gesicht bestätigt ist. Bis dahin sieht niemand, was du angekreuzt hast.',
              )}
            />
            <SelfieKnopf />
          </View>
        )
      )}
      {aktive.map(([raum, thema]) => (
        <Themenzeile
          key={raum}
          raum={raum}
          thema={thema}
          chat={chats.find((chat) => chat.raum === raum)}
          onFragen={() => onFragen(raum)}
        />
      ))}
    </>
  )
}

const stil = StyleSheet.create({
  rand: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
})
