import type { Uebersetzung } from '../de'

export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    'Wat je hier ziet, blijft hier: geen ideeën, cijfers of namen aan derden doorgeven. Details van anderen zie je pas na deze bevestiging — sommige pas na een connectie. Geen beleggingsadvies, geen openbaar aanbod.',
  vertraulich_ok: 'Ik bevestig de vertrouwelijkheid.',
}
