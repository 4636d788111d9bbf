import type { Person } from '../../typen'
import { Rund } from './Rund'

interface Props {
  p: Person
  groesse: number
  rund?: boolean
}

/** A person's picture where it is the main thing to see, and so has a name. */
export const GrossesBild = ({ p, groesse, rund = true }: Props) => (
  <Rund name={p.name} uid={p.user_id} foto={p.foto} groesse={groesse} eckig={!rund} label={p.name} />
)
