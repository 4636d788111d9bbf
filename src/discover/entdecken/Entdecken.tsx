import { useState } from 'react'
import { HinweisePopup } from '@/mitteilungen/hinweise/HinweisePopup'
import { useDaten } from '@/shell/daten/useDaten'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Kopf } from '@/shell/kit/seite/Kopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { raumKurz } from '../raumKurz'
import { Begegnen } from './Begegnen'
import { NichtBereit } from './NichtBereit'
import { useStapel } from './useStapel'

/** People to be met, one card after the other. */
export function Entdecken() {
  const { raum: adresse, radar } = useParameter<{ raum?: string; radar?: string }>()
  const { token } = useKonto()
  const { an } = useFunktionen()
  const stapel = useStapel(adresse)
  const { raum, seite, stand } = stapel
  const ungelesen = useUngelesen(an('erlebnisse'))

  /** The room around which the member looks; empty for everybody. */
  const gewuenscht = radar === '1' ? (adresse ?? '') : undefined
  const [umkreis, setUmkreis] = useState(gewuenscht)
  const [vorher, setVorher] = useState(gewuenscht)
  if (gewuenscht !== vorher) {
    setVorher(gewuenscht)
    setUmkreis(gewuenscht)
  }

  return (
    <>
      <HinweisePopup token={token} />
      <Seite
        rolltSelbst
        daten={{ daten: stand, fehler: seite.fehler, neuLaden: seite.neuLaden }}
        umrisse="stapel"
        kopf={
          <Kopf
            titel={raum ? raumKurz(raum) : t('ent.fuer_dich', 'Für dich')}
            unter={stand?.bereit ? `${t('ent.heute_noch', '♥♥ heute noch')} ${stand.sehr_uebrig}` : undefined}
            glocke={an('erlebnisse')}
            ungelesen={ungelesen}
            rechts={
              stand?.bereit && (
                <Rundknopf
                  icon="radio"
                  label={t('ent.umkreis_titel', 'In deiner Nähe')}
                  onPress={() => setUmkreis(raum)}
                />
              )
            }
          />
        }
        leer={(heute) => !heute.bereit && <NichtBereit seite={heute} />}
      >
        {(heute) => (
          <Begegnen stapel={stapel} stand={heute} umkreis={umkreis} umkreisZu={() => setUmkreis(undefined)} />
        )}
      </Seite>
    </>
  )
}

function useUngelesen(an: boolean): number | undefined {
  const { daten } = useDaten<{ benachrichtigungen?: { gelesen?: boolean }[] }>(
    an ? '/me/benachrichtigungen' : null,
  )
  return daten?.benachrichtigungen?.filter(({ gelesen }) => !gelesen).length
}
