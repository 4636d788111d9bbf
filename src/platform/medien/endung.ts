const ENDUNGEN: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/gif': 'gif',
  'image/heic': 'heic',
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
  'audio/mp4': 'm4a',
  'audio/x-m4a': 'm4a',
  'audio/aac': 'aac',
  'audio/mpeg': 'mp3',
  'audio/webm': 'webm',
  'audio/ogg': 'ogg',
  'audio/wav': 'wav',
}

const SONST: Record<string, string> = { video: 'mp4', sprache: 'm4a' }

/** How the name of a downloaded file ends: by the name that came along, else by its type. */
export function endungAus(koepfe: Record<string, string>, art: string): string {
  const kopf = (gesucht: string) =>
    Object.entries(koepfe).find(([name]) => name.toLowerCase() === gesucht)?.[1] ?? ''
  const [, name = ''] = /filename="?([^";]*)/i.exec(kopf('content-disposition')) ?? []
  const endung = name.split('.').at(-1) ?? ''
  if (/^[a-z\d]{2,5}$/i.test(endung)) return endung.toLowerCase()
  const [typ = ''] = kopf('content-type').split(';')
  return ENDUNGEN[typ.trim().toLowerCase()] ?? SONST[art] ?? 'jpg'
}
