import { herunterladen } from '@/platform/medien/herunterladen'
import { adresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { t } from '@/shell/texte'
import { useHier } from '../../hier'
import type { BildProps } from '../../inhalt/Ansicht'
import { groesse } from '../groesse'
import { Kachel } from './Kachel'
import { Kachelknopf } from './Kachelknopf'

/** A document, kept for a while. */
export function DokumentKarte({ nachricht: { beilage: b, von_mir, unterwegs } }: BildProps) {
  const { tu, laeuft } = useTun(useHier().melden)
  if (b?.art !== 'dokument') return null
  const weg = b.weg || b.abgelaufen
  const endung = (b.endung || 'doc').toUpperCase().slice(0, 4)
  const oeffnen = () =>
    tu(async () => {
      const { url } = await api<{ url: string }>(pfad`/me/chat-dokumente/${b.id}/link`, 'POST')
      await herunterladen(adresse(url))
    })
  return (
    <Kachel
      symbol="📄"
      titel={b.name || t('cb.dokument', 'Dokument')}
      unter={
        weg
          ? t('cb.dok_abgelaufen', 'Abgelaufen — Dokumente bleiben 30 Tage.')
          : `${endung} · ${groesse(b.groesse)}`
      }
      vonMir={von_mir}
    >
      {weg || unterwegs ? null : (
        <Kachelknopf
          text={`⬇ ${t('cb.dok_holen', 'Herunterladen')}`}
          vonMir={von_mir}
          laeuft={laeuft}
          onPress={oeffnen}
        />
      )}
    </Kachel>
  )
}
