import { useKonto } from '@/shell/KontoProvider'
import { NochNicht } from '@/shell/NochNicht'
import { ProfilVoll } from './ProfilVoll'

export function Profil() {
  const { me } = useKonto()
  return me?.nur_chat ? <NochNicht /> : <ProfilVoll />
}
