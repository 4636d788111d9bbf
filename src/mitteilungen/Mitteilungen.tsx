import { lazy, Suspense } from 'react'
import { useKonto } from '@/shell/konto/KontoProvider'
import { PflichtPopup } from './hinweise/PflichtPopup'
import { Push } from './push/Push'

const WarnungPopup = lazy(async () => ({ default: (await import('./hinweise/WarnungPopup')).WarnungPopup }))

/** What reaches a signed-in member by itself, on whatever screen they are. */
export function Mitteilungen({ token }: { token: string }) {
  const { me } = useKonto()
  return (
    <>
      {me && !me.nur_promoter ? <Push konto={me.id} token={token} /> : null}
      <PflichtPopup token={token} />
      {me?.warnung ? (
        <Suspense>
          <WarnungPopup warnung={me.warnung} />
        </Suspense>
      ) : null}
    </>
  )
}
