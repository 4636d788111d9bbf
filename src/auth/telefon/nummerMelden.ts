import { api } from '@/shell/daten/api'
import { t } from '@/shell/texte'
import { mitAusweis } from '../mitAusweis'

/**
 * Tells the back end which number the account is to have. Nothing when it has one already, and the member did not prove
 * that it is theirs to change.
 */
export const nummerMelden = <T extends object>(
  weg: '/me/telefon' | '/me/telefon/whatsapp-auftrag',
  nummer: string,
  kanal?: 'sms',
): Promise<T | undefined> =>
  mitAusweis(t('tel.aendern', 'Nummer ändern'), (nachweis) =>
    api<T>(weg, 'POST', { nummer: nummer.trim(), kanal, nachweis }),
  )
