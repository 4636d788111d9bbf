import { StyleSheet } from 'react-native'
import { useEinstieg } from '@/promoter/einstieg/useEinstieg'
import { useEinfach } from '@/shell/einfach/einfach'
import { Knopf } from '@/shell/kit/Knopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { WiboZiel } from '@/shell/wibo/WiboZiel'

/** Leads who only chats to the full account, unless their way in, which stands above, does so already. */
export function Entdecken({ einstieg = false }: { einstieg?: boolean }) {
  const { stand } = useEinstieg(einstieg)
  const dort = einstieg && (!stand || stand.schritte.some(({ schritt }) => schritt === 'konto'))
  const { me } = useKonto()
  const einfach = useEinfach()
  const gehen = useGehen()
  if (!me?.nur_chat || einfach || dort) return null
  return (
    <WiboZiel id="chat-entdecken" style={stil.mitte}>
      <Knopf
        leise
        klein
        titel={`${t('cl.entdecken', 'VELUN entdecken')} ✨`}
        onPress={() => gehen('/vervollstaendigen')}
        style={stil.pille}
      />
    </WiboZiel>
  )
}

const stil = StyleSheet.create({ mitte: { alignSelf: 'center' }, pille: { borderRadius: R.pille } })
