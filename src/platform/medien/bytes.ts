import type { Quelle } from './geschuetzt'

/** The page's own address of what only members get: a browser's pictures and players send no sign-in. */
export async function bytes({ uri, headers }: Quelle, einmal?: boolean): Promise<string> {
  // A redirect could lead the token to somebody else.
  const antwort = await fetch(uri, { headers, redirect: 'error', cache: einmal ? 'no-store' : 'default' })
  if (!antwort.ok) throw new Error(String(antwort.status))
  return URL.createObjectURL(await antwort.blob())
}
