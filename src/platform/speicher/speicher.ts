import * as SecureStore from 'expo-secure-store'

/** Small device-local settings under keys that begin with "velun_". */
export const lesen = (schluessel: string): Promise<string | null> => SecureStore.getItemAsync(schluessel)

export const schreiben = (schluessel: string, wert: string): Promise<void> =>
  SecureStore.setItemAsync(schluessel, wert)

export const loeschen = (schluessel: string): Promise<void> => SecureStore.deleteItemAsync(schluessel)
