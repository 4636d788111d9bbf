/** A file of this device: a phone's address, or a browser's blob or data address. */
export interface Datei {
  uri: string
  name: string
  typ: string
}

/** A phone's upload reads the file from its address while sending. */
export const dateiTeil = async ({ uri, name, typ }: Datei): Promise<Blob> =>
  ({ uri, name, type: typ }) as unknown as Blob
