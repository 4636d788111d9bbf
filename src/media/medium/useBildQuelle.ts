import { useState } from 'react'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { adresse } from '@/shell/daten/adresse'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { useKonto } from '@/shell/konto/KontoProvider'
import { mediumLink } from './mediumLink'

/** The picture of a bubble. One that doesn't load gets a second try by a link, where the member may have one. */
export function useBildQuelle(weg: string, id: string, nochmals: boolean) {
  const { token } = useKonto()
  const [link, setLink] = useState<Quelle>()
  const [kaputt, setKaputt] = useState(false)

  function fehler() {
    if (link || !nochmals) return setKaputt(true)
    mediumLink(id).then(
      (url) => setLink({ uri: adresse(url) }),
      () => setKaputt(true),
    )
  }

  return { quelle: link ?? (token ? bildQuelle(weg, token) : undefined), fehler, kaputt }
}
