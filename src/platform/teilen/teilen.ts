import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { Share } from 'react-native'

/** Hands a text to whichever app the member picks; "kopiert" where there is no such choice. Android never tells of "gelassen". */
export async function teilen(text: string): Promise<'geteilt' | 'kopiert' | 'gelassen'> {
  const { action } = await Share.share({ message: text })
  return action === Share.dismissedAction ? 'gelassen' : 'geteilt'
}

/** The same for one that is too long to travel as a message: it goes as a file of this name. */
export async function textdateiTeilen(name: string, text: string): Promise<void> {
  const datei = new File(Paths.cache, name)
  await datei.write(text)
  await shareAsync(datei.uri, { mimeType: 'text/plain' })
}
