import { beiSicht, sichtbar } from '@/platform/sichtbar'

/** Does something every so often while the member has the app before them, and at once when they come back to it. */
export function immerWieder(tun: () => unknown, ms: number): () => void {
  const uhr = setInterval(() => sichtbar() && tun(), ms)
  const ende = beiSicht((da) => da && tun())
  return () => {
    clearInterval(uhr)
    ende()
  }
}
