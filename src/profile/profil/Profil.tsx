import { useKonto } from '@/shell/konto/KontoProvider'
import { IchChat } from './IchChat'
import { ProfilVoll } from './ProfilVoll'

export function Profil() {
  const { me } = useKonto()
  return me?.nur_chat ? <IchChat /> : <ProfilVoll />
}
