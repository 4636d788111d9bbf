import { Seite } from '@/shell/kit/seite/Seite'
import { PromoterBereich } from './PromoterBereich'

/** The promoters' tab, for who meets people too. */
export const PromoterReiter = () => (
  <Seite wibo={{}}>
    <PromoterBereich />
  </Seite>
)
