import type { Uebersetzung } from '../de'

export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    "What you see here stays here: no ideas, figures or names are passed on to others. You only see other people's details after this confirmation — some only after a connection. No investment advice, no public offer.",
  vertraulich_ok: 'I confirm confidentiality.',
}
