import { useRouter } from 'expo-router'
import { useState } from 'react'
import { FreundKnopf } from '@/friends/FreundKnopf'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { AussehenBlatt } from '../../aussehen/AussehenBlatt'
import { useChatAussehen } from '../../aussehen/useChatAussehen'
import { useHier } from '../../hier'
import { istAnfrage } from '../../istAnfrage'
import { Menue, MenueZeile } from '../../Menue'
import { stummWaehlen } from '../../stummWaehlen'
import type { Gegenueber } from '../../verlauf/typen'
import { useEingang } from '../../zeile/eingang'
import type { ChatZeile } from '../../zeile/typen'
import { Quiz } from '../quiz/Quiz'
import { quizBeginnen } from '../quiz/useQuiz'
import type { Stand } from '../useVerlauf'
import { ChatSuche } from './ChatSuche'
import { Coach } from './Coach'
import { beenden, blockieren, exportieren, leeren, melden, paarEintragen } from './chatTaten'
import { Empfehlen } from './Empfehlen'
import { TreffenTeilen } from './TreffenTeilen'
import { aussehen, menuezeilen, type Zeile } from './zeilen'

interface Props {
  id: string
  wer: Gegenueber
  verlauf?: Stand
  /** Leads to the other person. */
  onKontakt?: () => void
  /** The member has deleted the chat for themselves. */
  onGeleert: () => Promise<void>
}

/** What can be done with a chat as a whole. */
export function ChatMenue({ id, wer: { name = '', user = '' }, verlauf, onKontakt, onGeleert }: Props) {
  const [offen, setOffen] = useState<
    'menue' | 'suchen' | 'design' | 'empfehlen' | 'coach' | 'treffen' | 'quiz'
  >()
  const zu = () => setOffen(undefined)
  const router = useRouter()
  const { token } = useKonto()
  const hier = useHier()
  const { tu } = useTun(hier.melden)
  const freund = verlauf?.herkunft === 'freund'
  const beendet = verlauf?.beendet === true
  const gratis = useFunktionen().an('gratis_chat')
  const { an: design } = useChatAussehen(istAnfrage(id) ? '' : id)
  const { stumm, favorit, setzen } = useEinstellungen(id, freund && offen === 'menue')

  const weg = () => zurueckOder(router, '/(tabs)/matches')
  const tun: Record<Exclude<Zeile, 'freundschaft'>, () => unknown> = {
    ansehen: () => onKontakt?.(),
    suchen: () => setOffen('suchen'),
    export: async () => hier.danken(await exportieren(id, name)),
    design: () => setOffen('design'),
    stumm: async () => {
      const neu = await stummWaehlen(`d:${id}`, stumm)
      if (neu !== undefined) await setzen({ stumm: neu })
    },
    favorit: async () => {
      await api('/me/posteingang/favorit', 'POST', { schluessel: `d:${id}`, favorit: !favorit })
      await setzen({ favorit: !favorit })
    },
    empfehlen: () => setOffen('empfehlen'),
    coach: () => setOffen('coach'),
    treffen: () => setOffen('treffen'),
    quiz: async () => {
      await quizBeginnen(token, id)
      setOffen('quiz')
    },
    paar: () => paarEintragen(id, name),
    // An ended one leaves the inbox with its words.
    loeschen: async () => (await leeren(id)) && (beendet ? weg() : onGeleert()),
    beenden: async () => (await beenden(id)) && weg(),
    blockieren: async () => (await blockieren(user, name)) && weg(),
    melden: async () => hier.danken(await melden(user)),
  }

  const alle = menuezeilen({
    anfrage: istAnfrage(id),
    freund,
    bekannt: Boolean(user),
    beendet,
    gratis,
    design,
  })
  const wie = aussehen(stumm, favorit)
  /** Those that change nothing for good, or the others. */
  const zeilen = (gefahr: boolean) =>
    alle
      .filter((zeile) => zeile !== 'freundschaft')
      .filter((zeile) => Boolean(wie[zeile].gefahr) === gefahr)
      .map((zeile) => (
        <MenueZeile
          key={zeile}
          {...wie[zeile]}
          onPress={() => {
            zu()
            void tu(async () => tun[zeile]())
          }}
        />
      ))
  return (
    <>
      <KopfKnopf name="ellipsis-vertical" label={t('ea.mehr', 'Mehr')} onPress={() => setOffen('menue')} />
      <Menue
        offen={offen === 'menue'}
        onZu={zu}
        knopf={
          alle.includes('freundschaft') ? (
            <FreundKnopf klein userId={user} name={name} onNeu={() => hier.auffrischen()} />
          ) : undefined
        }
        weitere={zeilen(true)}
      >
        {zeilen(false)}
      </Menue>
      <ChatSuche id={id} name={name} offen={offen === 'suchen'} onZu={zu} />
      <AussehenBlatt chat={id} offen={offen === 'design'} onZu={zu} />
      {offen === 'empfehlen' ? <Empfehlen chat={id} name={name} user={user} onZu={zu} /> : null}
      {offen === 'coach' ? <Coach chat={id} onZu={zu} /> : null}
      <TreffenTeilen chat={id} name={name} offen={offen === 'treffen'} onZu={zu} />
      {offen === 'quiz' ? <Quiz chat={id} name={name} onZu={zu} /> : null}
    </>
  )
}

/** What the member has set for the chat, as its row in the inbox tells. */
function useEinstellungen(chat: string, an: boolean) {
  const { daten, ersetzen } = useEingang(an)
  const ist = ({ chat_id }: ChatZeile) => chat_id === chat
  const { stumm = false, favorit = false } = daten?.chats.find(ist) ?? {}
  const setzen = (neu: Partial<ChatZeile>) =>
    ersetzen(
      (bisher) =>
        bisher && {
          ...bisher,
          chats: bisher.chats.map((zeile) => (ist(zeile) ? { ...zeile, ...neu } : zeile)),
        },
    )
  return { stumm, favorit, setzen }
}
