import { useEffect } from 'react'
import { backendFinden } from '../seite'
import { mitgebracht } from './anfang.web'
import type { useEmpfang as useEmpfangHandy } from './empfang'

type Uebergeben = Parameters<Parameters<typeof useEmpfangHandy>[0]>[0]

/**
 * A browser hands texts and links over in the address, as a web app's share target gets them. A picture comes from
 * the development page alone: no link may name one from elsewhere.
 */
function lesen(werte: URLSearchParams): Uebergeben {
  const bild = werte.get('bild') ?? ''
  const datei = { path: `${backendFinden()}${bild}`, mimeType: 'image/jpeg', fileName: 'foto.jpg' }
  return {
    files: /^\/dev\/[\w.-]+$/.test(bild)
      ? [{ ...datei, size: null, width: null, height: null, duration: null }]
      : null,
    text: werte.get('text'),
    webUrl: werte.get('url'),
    meta: { title: werte.get('title') ?? undefined },
  }
}

let wartend = mitgebracht && lesen(mitgebracht)

export function useEmpfang(nehmen: (uebergeben: Uebergeben) => void): void {
  useEffect(() => {
    if (wartend) nehmen(wartend)
    wartend = undefined
  }, [nehmen])
}

export const kommtNoch = (): boolean => wartend !== undefined
