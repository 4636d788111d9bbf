import { lazy, Suspense } from 'react'
import { GeraetAnfrageHost } from '@/auth/geraet/GeraetAnfrageHost'
import { BioAngebot } from '@/auth/schluessel/BioAngebot'
import { KontoFrage } from '@/auth/zusammenfuehren/KontoFrage'
import { ZusammenfuehrenHost } from '@/auth/zusammenfuehren/ZusammenfuehrenHost'
import { AnrufEingang } from '@/calls/eingang/AnrufEingang'
import { ChatLiveStandort } from '@/map/live/ChatLiveStandort'
import { Mitteilungen } from '@/mitteilungen/Mitteilungen'
import { DarstellungSync } from '@/shell/aussehen/DarstellungSync'
import { useKonto } from '@/shell/konto/KontoProvider'

const LoeschungFrage = lazy(async () => ({
  default: (await import('@/profile/konto/daten/LoeschungFrage')).LoeschungFrage,
}))

/** What reaches a member above every screen while they are signed in. */
export function Angemeldet({ token }: { token: string }) {
  const geht = Boolean(useKonto().me?.deletion_at)
  return (
    <>
      <DarstellungSync />
      {geht ? (
        <Suspense>
          <LoeschungFrage token={token} />
        </Suspense>
      ) : null}
      <KontoFrage token={token} />
      <ZusammenfuehrenHost />
      <GeraetAnfrageHost token={token} />
      <BioAngebot token={token} />
      <AnrufEingang token={token} />
      <ChatLiveStandort token={token} />
      <Mitteilungen token={token} />
    </>
  )
}
