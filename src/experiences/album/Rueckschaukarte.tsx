import { StyleSheet } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Rueckschau } from './typen'

/** Where they were, how many, and the way to a next time. */
export function Rueckschaukarte({ r, erlebnis }: { r: Rueckschau; erlebnis: string }) {
  const { ort, teilnehmende: n, titel, fotos = [], wieder, raum_id } = r
  const { token } = useKonto()
  const gehen = useGehen()
  return (
    <Karte>
      <Schrift role="heading" aria-level={2} groesse={18} staerke={800}>
        ✦ {t('ewa.abend', 'Euer Abend im {ort}', { ort })}
      </Schrift>
      <Schrift>{t('ewa.wart_dabei', '{n} wart dabei — «{titel}».', { n, titel })}</Schrift>
      {fotos.length ? (
        <Rollreihe tabIndex={0} contentContainerStyle={stil.reihe}>
          {fotos.map(({ id, url }, i) => (
            <Schutzbild
              key={id}
              quelle={bildQuelle(url, token)}
              label={t('ewa.bild_n', 'Foto {n}', { n: i + 1 })}
              style={stil.bild}
            />
          ))}
        </Rollreihe>
      ) : null}
      {wieder && raum_id ? (
        <Knopf
          titel={`🔁 ${t('ewa.wieder', 'Wann trefft ihr euch wieder?')}`}
          onPress={() =>
            gehen({ pathname: '/raum/[id]', params: { id: eigenerRaum(raum_id), wieder: erlebnis } })
          }
        />
      ) : null}
    </Karte>
  )
}

const stil = StyleSheet.create({
  reihe: { gap: ABSTAND.s },
  bild: { width: 84, height: 84, borderRadius: R.klein },
})
