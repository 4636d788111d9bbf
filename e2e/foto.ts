import sharp from 'sharp'

/** A picture of one colour, as a member picks it from the gallery. */
export async function foto(background: string) {
  const leer = sharp({ create: { width: 640, height: 480, channels: 3, background } })
  return { name: 'foto.jpg', mimeType: 'image/jpeg', buffer: await leer.jpeg().toBuffer() }
}
