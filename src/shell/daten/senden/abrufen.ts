/** So long a line may be silent before a call counts as lost; the back end may think about a change for longer. */
const STILLE_MS = { laden: 20_000, aendern: 60_000 }

/**
 * The reply with its text, however slow it comes: only a line that gives no sign of life any more is given up. It may
 * never tell of its end by itself.
 */
export async function abrufen(
  adresse: string,
  anfrage: RequestInit,
  kommt?: (bisher: string) => void,
): Promise<[Response, string]> {
  const abbruch = new AbortController()
  const stille = anfrage.method === 'GET' || kommt ? STILLE_MS.laden : STILLE_MS.aendern
  let uhr: ReturnType<typeof setTimeout> | undefined
  const lebt = () => {
    clearTimeout(uhr)
    uhr = setTimeout(() => abbruch.abort(), stille)
  }
  const vonAussen = () => abbruch.abort()
  anfrage.signal?.addEventListener('abort', vonAussen)
  lebt()
  try {
    const antwort = await fetch(adresse, { ...anfrage, signal: abbruch.signal })
    return [antwort, await lesen(antwort, lebt, antwort.ok ? kommt : undefined)]
  } finally {
    clearTimeout(uhr)
    anfrage.signal?.removeEventListener('abort', vonAussen)
  }
}

async function lesen(
  { body }: Response,
  lebt: () => void,
  kommt?: (bisher: string) => void,
): Promise<string> {
  const leser = body?.getReader()
  const dekoder = new TextDecoder()
  let text = ''
  while (leser) {
    lebt()
    const { done, value } = await leser.read()
    if (done) break
    text += dekoder.decode(value, { stream: true })
    kommt?.(text)
  }
  return text + dekoder.decode()
}
