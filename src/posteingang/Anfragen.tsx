import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Direktanfrage } from '@/chats/zeile/typen'
import { useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { anfrageText, DirektanfrageKarte } from './DirektanfrageKarte'

interface Props {
  anfragen: readonly Direktanfrage[]
  laeuft: boolean
  onOeffnen: (anfrage: Direktanfrage) => void
  onTun: (tat: () => Promise<string | undefined>) => void
}

/** Who would like to write to the member. */
export function Anfragen({ anfragen, laeuft, onOeffnen, onTun }: Props) {
  const einfach = useEinfach()
  const [offen, setOffen] = useState(false)
  if (!anfragen.length) return null
  const titel = `${t('pe.anfragen', 'Anfragen')} · ${anfragen.length}`
  return (
    <>
      {einfach ? (
        <Zusammengefasst titel={titel} anfragen={anfragen} offen={offen} onPress={() => setOffen(!offen)} />
      ) : (
        <Zwischentitel text={titel} />
      )}
      {einfach && !offen ? null : (
        <View style={stil.karten}>
          {anfragen.map((anfrage) => (
            <DirektanfrageKarte
              key={anfrage.id}
              anfrage={anfrage}
              laeuft={laeuft}
              onOeffnen={() => onOeffnen(anfrage)}
              onTun={onTun}
            />
          ))}
        </View>
      )}
    </>
  )
}

interface ZeileProps extends Pick<Props, 'anfragen'> {
  titel: string
  offen: boolean
  onPress: () => void
}

/** In simple mode strangers take one row, not the place of those whom the member knows. */
function Zusammengefasst({ titel, anfragen, offen, onPress }: ZeileProps) {
  const [erste] = anfragen
  if (!erste) return null
  const { name, user_id, foto } = erste
  const wer = anfragen.length > 1 ? anfragen.map((einer) => einer.name).join(', ') : anfrageText(erste)
  return (
    <Listenzeile
      aria-label={`${titel}: ${wer}`}
      aria-expanded={offen}
      onPress={onPress}
      bild={(groesse) => <Rund name={name} uid={user_id} foto={foto} groesse={groesse} />}
      name={titel}
      neu={anfragen.some(({ neu }) => neu)}
      vorschau={wer}
      rechts={<Icon name={offen ? 'chevron-up' : 'chevron-down'} size={24} color={F.nebel} />}
    />
  )
}

const stil = StyleSheet.create({
  karten: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingBottom: ABSTAND.s },
})
