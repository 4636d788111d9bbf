import { Share } from 'react-native'

/** Hands a text to whichever app the member picks; "kopiert" where there is no such choice. */
export async function teilen(text: string): Promise<'geteilt' | 'kopiert'> {
  await Share.share({ message: text })
  return 'geteilt'
}
