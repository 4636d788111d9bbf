import { StyleSheet, View } from 'react-native'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { HALTE_MAX } from '../grenzen'
import type { Platz } from '../typen'
import { type Entwurf, mitTreffpunkt } from './entwurf'
import { OrtSuche } from './OrtSuche'
import { Partnervorschlaege } from './Partnervorschlaege'
import { TourKarte } from './TourKarte'
import { usePartner } from './usePartner'

interface Props {
  e: Entwurf
  setzen: (neu: Entwurf) => void
}

/** Where they meet, and where a tour leads from there. */
export function Ort({ e, setzen }: Props) {
  const { treffpunkt, halte, art } = e
  const nochHalte = art === 'tour' && halte.length < HALTE_MAX
  const partner = usePartner(e)
  const gehen = useGehen()
  const halten = (platz: Platz) => setzen({ ...e, halte: [...halte, platz] })
  return (
    <>
      {treffpunkt ? (
        <View>
          <Schrift role="heading" aria-level={2} art="blatt">
            {t('ui.e_treffpunkt', 'Treffpunkt')}
          </Schrift>
          <Zeile
            platz={treffpunkt}
            weg={t('ui.e_treffpunkt_weg', 'Anderer Treffpunkt')}
            icon="close"
            onWeg={() => setzen(mitTreffpunkt(e))}
          />
          {treffpunkt.partner_id ? null : (
            <SchalterZeile
              label={t('ui.e_oeffentlich', 'Der Treffpunkt ist ein öffentlicher Ort')}
              wert={e.oeffentlich}
              setzen={(oeffentlich) => setzen({ ...e, oeffentlich })}
            />
          )}
        </View>
      ) : (
        <OrtSuche
          label={t('ui.e_treffpunkt', 'Treffpunkt')}
          platz={t('ui.e_treffpunkt_platz', 'Ort suchen, z. B. Luzern Bahnhof')}
          onWahl={(platz) => setzen(mitTreffpunkt(e, platz))}
        />
      )}
      {art === 'tour' ? (
        <View style={stil.gruppe}>
          <Schrift role="heading" aria-level={2} art="blatt">
            {t('ui.e_halte', 'Zwischenhalte')}
          </Schrift>
          {halte.map((platz, i) => (
            <Zeile
              key={`${platz.name} ${i}`}
              nr={i + 1}
              platz={platz}
              weg={t('ui.e_halt_weg', '{name} entfernen', { name: platz.name })}
              icon="trash-outline"
              onWeg={() => setzen({ ...e, halte: halte.filter((_, j) => j !== i) })}
            />
          ))}
          {nochHalte ? (
            <OrtSuche
              label={t('ui.e_halt_platz', 'Zwischenhalt hinzufügen')}
              platz={t('ui.e_halt_platz', 'Zwischenhalt hinzufügen')}
              onWahl={halten}
            />
          ) : null}
        </View>
      ) : null}
      <TourKarte
        orte={[...(treffpunkt ? [treffpunkt] : []), ...(art === 'tour' ? halte : [])]}
        partner={partner}
        raum={e.raum}
        tour={art === 'tour'}
        onPartner={(id) => gehen({ pathname: '/betrieb/[id]', params: { id } })}
      />
      <Partnervorschlaege
        partner={partner}
        onTreffpunkt={(platz) => setzen(mitTreffpunkt(e, platz))}
        onHalt={nochHalte ? halten : undefined}
      />
    </>
  )
}

interface ZeileProps {
  nr?: number
  platz: Platz
  weg: string
  icon: 'close' | 'trash-outline'
  onWeg: () => void
}

const Zeile = ({ nr, platz: { name, partner_id }, weg, icon, onWeg }: ZeileProps) => (
  <View style={stil.zeile}>
    {nr ? (
      <Schrift staerke={700}>{nr}</Schrift>
    ) : (
      <Icon name={partner_id ? 'storefront' : 'location'} size={20} color={F.korallText} />
    )}
    <Schrift style={stil.name}>
      {name}
      {nr && partner_id ? ` · ${t('bte.partner', 'VELUN-Partner')}` : ''}
    </Schrift>
    <Rundknopf icon={icon} label={weg} onPress={onWeg} />
  </View>
)

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP },
  name: { flex: 1 },
})
