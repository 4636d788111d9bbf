import { Seite } from '@/shell/kit/seite/Seite'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useParameter } from '@/shell/useParameter'
import { PromoterBereich } from './PromoterBereich'

/** The home of who only recommends the app; others come here to apply, and go back. */
export function Promoter() {
  const { hinweis } = useParameter<{ hinweis?: string }>()
  const { me } = useKonto()
  return (
    <Seite titel={me?.nur_promoter ? undefined : ''} wibo={{}}>
      <PromoterBereich hinweis={hinweis} />
    </Seite>
  )
}
