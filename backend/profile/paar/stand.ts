import type { PaarStand } from '../../../src/profile/konto/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { chatZuZweit, getrennt } from '../../chats/chat'
import { nameVon } from '../../chats/wer'
import { fristen } from '../../lager/fristen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { Paar } from './typen'

/** The couple that the member is part of, with its id. */
export const paarVon = (zustand: Zustand, ich: string): [string, Paar] | undefined =>
  Object.entries(zustand.paar.paare).find(
    ([, eines]) => (eines.von === ich || eines.an === ich) && verbunden(zustand, eines),
  )

/** Two who have ended their connection, or one of whom has blocked the other, are no couple any more. */
function verbunden(zustand: Zustand, { von, an }: Paar): boolean {
  const chat = chatZuZweit(zustand, von, an)
  return chat !== undefined && !getrennt(zustand, chat)
}

const partner = ({ von, an }: Paar, ich: string): string => (von === ich ? an : von)

export const beideDa = ({ status, checkins }: Paar): boolean =>
  status === 'confirmed' && Object.keys(checkins).length === 2

/** As the member sees it. */
export function paarStand(zustand: Zustand, ich: string): PaarStand {
  const [id, eines] = paarVon(zustand, ich) ?? []
  if (!eines) return {}
  const { von, status, faellig, checkins, geschenk } = eines
  const wer = partner(eines, ich)
  const um = status === 'confirmed' && jetzt() >= faellig
  return {
    id,
    status: um ? 'checkin' : status,
    von_mir_beantragt: von === ich,
    partner: { name: nameVon(zustand, wer) },
    ...(faellig > 0 && { checkin_due_at: serverZeit(faellig) }),
    checkin_offen: um && !checkins[ich],
    partner_checkin: checkins[wer] !== undefined,
    ...(geschenk && { gift_note: geschenk }),
  }
}

const zuFragende = fristen<Paar>(({ status, faellig, gefragt }) =>
  status === 'confirmed' && !gefragt ? faellig : undefined,
)

/** Asks both, once. */
export function sechsMonateUm(zustand: Zustand): void {
  for (const [id] of zuFragende(zustand.paar.paare)) {
    const eines = zustand.paar.paare[id]
    if (!eines) continue
    eines.gefragt = true
    if (!verbunden(zustand, eines)) continue
    for (const wer of [eines.von, eines.an]) {
      mitteilen(zustand, wer, { art: 'paar.checkin', ziel: '/konto' }, () =>
        t('app.sechs_monate', 'Sechs Monate sind um — seid ihr noch zusammen?'),
      )
    }
  }
}

export function schenken(zustand: Zustand, id: string, was: string): void {
  const eines = zustand.paar.paare[id]
  if (!eines || !beideDa(eines)) return
  eines.status = 'gifted'
  eines.geschenk = was.slice(0, 200)
  for (const wer of [eines.von, eines.an]) {
    mitteilen(
      zustand,
      wer,
      { art: 'paar.geschenk', ziel: '/konto' },
      () => t('app.euer_geschenk', 'Euer Geschenk: ') + eines.geschenk,
    )
  }
}
