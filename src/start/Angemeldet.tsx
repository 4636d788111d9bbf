import { GeraetAnfrageHost } from '@/auth/geraet/GeraetAnfrageHost'
import { BioAngebot } from '@/auth/schluessel/BioAngebot'
import { KontoFrage } from '@/auth/zusammenfuehren/KontoFrage'
import { ZusammenfuehrenHost } from '@/auth/zusammenfuehren/ZusammenfuehrenHost'
import { AnrufEingang } from '@/calls/eingang/AnrufEingang'
import { ChatLiveStandort } from '@/map/live/ChatLiveStandort'
import { Mitteilungen } from '@/mitteilungen/Mitteilungen'
import { LoeschungFrage } from '@/profile/konto/daten/LoeschungFrage'
import { DarstellungSync } from '@/shell/aussehen/DarstellungSync'

/** What reaches a member above every screen while they are signed in. */
export const Angemeldet = ({ token }: { token: string }) => (
  <>
    <DarstellungSync />
    <LoeschungFrage token={token} />
    <KontoFrage token={token} />
    <ZusammenfuehrenHost />
    <GeraetAnfrageHost token={token} />
    <BioAngebot token={token} />
    <AnrufEingang token={token} />
    <ChatLiveStandort token={token} />
    <Mitteilungen token={token} />
  </>
)
