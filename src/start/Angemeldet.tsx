import { GeraetAnfrageHost } from '@/auth/geraet/GeraetAnfrageHost'
import { BioAngebotHost } from '@/auth/schluessel/BioAngebotHost'
import { KontoFrageHost } from '@/auth/zusammenfuehren/KontoFrageHost'
import { ZusammenfuehrenHost } from '@/auth/zusammenfuehren/ZusammenfuehrenHost'
import { AnrufEingang } from '@/calls/eingang/AnrufEingang'
import { ChatLiveStandort } from '@/chats/live/ChatLiveStandort'
import { KartenStandort } from '@/map/melden/KartenStandort'
import { Mitteilungen } from '@/mitteilungen/Mitteilungen'
import { DarstellungSync } from '@/shell/aussehen/DarstellungSync'
import { VonSelbst } from '@/shell/kit/blatt/VonSelbst'
import { useKonto } from '@/shell/konto/KontoProvider'
import { nachgeladen } from '@/shell/nachgeladen'
import { KameraberichtHost } from '@/stories/kamera/senden/KameraberichtHost'

const LoeschungFrage = nachgeladen(
  async () => (await import('@/profile/konto/daten/LoeschungFrage')).LoeschungFrage,
)

/** What reaches a member above every screen while they are signed in. */
export function Angemeldet({ token }: { token: string }) {
  const { me } = useKonto()
  return (
    <VonSelbst>
      <DarstellungSync />
      {me?.deletion_at ? <LoeschungFrage token={token} /> : null}
      <KontoFrageHost token={token} />
      <ZusammenfuehrenHost />
      <GeraetAnfrageHost token={token} />
      <BioAngebotHost token={token} />
      <AnrufEingang token={token} />
      <ChatLiveStandort token={token} />
      {me && !me.nur_promoter ? <KartenStandort token={token} /> : null}
      <KameraberichtHost />
      <Mitteilungen token={token} />
    </VonSelbst>
  )
}
