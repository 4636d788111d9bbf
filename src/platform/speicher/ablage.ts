import * as Clipboard from 'expo-clipboard'

/** Whether the clipboard holds a text; asking shows the app nothing of it. */
export const ablageHatText = (): Promise<boolean> => Clipboard.hasStringAsync()

export const ablageLesen = (): Promise<string> => Clipboard.getStringAsync()

export async function ablageSchreiben(text: string): Promise<void> {
  await Clipboard.setStringAsync(text)
}
