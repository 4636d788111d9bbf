import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts'
import type { Eintrag } from './vcard'

/** The people come out of a file that the member picks. */
export const AUS_DATEI = false

/** The phone's address book; null when the member doesn't allow it, undefined when they thought better of it. */
export async function adressbuchLesen(): Promise<Eintrag[] | null | undefined> {
  const { granted } = await requestPermissionsAsync()
  if (!granted) return null
  const leute = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES])
  return leute.map(({ fullName, phones }) => ({
    name: fullName ?? '',
    nummern: phones.flatMap(({ number }) => number ?? []),
  }))
}
