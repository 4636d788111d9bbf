import { anrufOeffnen } from '../anrufOeffnen'
import { gruppeRufen } from '../gruppe/useGruppeRufen'
import type { Anrufeintrag } from '../typen'

type Wer = Pick<Anrufeintrag, 'name' | 'user_id' | 'gruppe_id' | 'foto' | 'match_id'>

/** Calls whom a row is about: all of a group, or one person. */
export const rufen = (
  { gruppe_id, user_id = '', match_id, name, foto }: Wer,
  video: boolean,
): Promise<void> =>
  gruppe_id
    ? gruppeRufen(gruppe_id, name, video)
    : anrufOeffnen({ user_id, name, foto, chat_id: match_id }, video)
