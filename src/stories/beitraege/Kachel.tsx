import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { Kleinbild, MARKE } from '../Kleinbild'
import type { Beitrag } from '../typen'
import type { Fach } from './faecher'
import { fuerWen } from './fuerWen'
import { kurzdatum } from './suche'
import { tatenFuer } from './taten'

interface Props {
  beitrag: Beitrag
  fach: Fach
  laeuft: boolean
  onAnsehen: (id: string) => void
  onTun: (tat: () => Promise<unknown>) => void
}

/** One of the member's stories, with what can be done with it. */
export function Kachel({ beitrag, fach, laeuft, onAnsehen, onTun }: Props) {
  const { nur_chat: nurChat = false } = useKonto().me ?? {}
  const { id, created_at, zuschauer = 0, lesebestaetigung, status, reason, ort, event } = beitrag
  // With the member's own receipts off nobody says that they looked.
  const gesehen = lesebestaetigung === false ? '–' : zuschauer
  const frei = status === 'approved'
  const wo = [ort && `📍 ${ort}`, event && `📅 ${event.titel}`].filter(Boolean).join(' · ')
  return (
    <View style={stil.kachel}>
      <Tippflaeche
        role="button"
        aria-label={[
          t('mb.ansehen', 'Ansehen'),
          beitrag.overlay?.textstatus?.text ?? kurzdatum(created_at),
        ].join(': ')}
        onPress={() => onAnsehen(id)}
      >
        <Bild beitrag={beitrag} privat={fach === 'privat'} />
      </Tippflaeche>
      {fach === 'aktiv' ? (
        <View
          accessible
          role="img"
          aria-label={t('ew.gesehen_von', 'Gesehen von {n}', { n: gesehen })}
          style={stil.augen}
        >
          <Icon name="eye-outline" size={16} color={F.milch} />
          <Schrift art="neben" staerke={700}>
            {gesehen}
          </Schrift>
        </View>
      ) : (
        <Schrift art="neben" staerke={700}>
          {kurzdatum(created_at)}
        </Schrift>
      )}
      <Schrift art="klein" farbe="nebel">
        {zweiteZeile(beitrag, fach)}
      </Schrift>
      {wo ? (
        <Schrift art="klein" farbe="nebel" numberOfLines={2}>
          {wo}
        </Schrift>
      ) : null}
      {!frei && reason ? (
        <Schrift art="klein" farbe="rot">
          {reason}
        </Schrift>
      ) : null}
      <View style={stil.taten}>
        {tatenFuer(beitrag, fach, nurChat).map(({ icon, titel, nurZeichen, tat }) => (
          <Tippflaeche
            key={titel}
            role="button"
            aria-label={titel}
            disabled={laeuft}
            onPress={() => onTun(tat)}
            style={[stil.tat, { backgroundColor: F.pflaumeHell }]}
          >
            <Icon name={icon} size={14} color={F.milch} />
            {nurZeichen ? null : (
              <Schrift art="klein" staerke={600} style={stil.schmal}>
                {titel}
              </Schrift>
            )}
          </Tippflaeche>
        ))}
      </View>
    </View>
  )
}

function zweiteZeile(beitrag: Beitrag, fach: Fach): string {
  const { im_album, archiv_bis } = beitrag
  if (fach === 'privat') return `🔒 ${t('sg.mb_privat', 'Privat')}`
  if (fach === 'archiv') {
    return im_album
      ? `★ ${t('mb.im_album', 'im Album')}`
      : t('mb.bis', 'bleibt bis {d}', { d: kurzdatum(archiv_bis) })
  }
  return fuerWen(beitrag)
}

function Bild({ beitrag, privat }: { beitrag: Beitrag; privat: boolean }) {
  const { id, art, status, overlay } = beitrag
  return (
    <Kleinbild {...{ id, art, status }} textstatus={overlay?.textstatus} einmal={privat}>
      {status === 'approved' ? null : (
        <View
          accessible
          role="img"
          aria-label={
            status === 'rejected'
              ? t('ew.seg_st_abgelehnt', 'abgelehnt')
              : t('ew.seg_st_pruefung', 'in Prüfung')
          }
          style={stil.marke}
        >
          <Icon name={status === 'rejected' ? 'close-circle' : 'hourglass'} size={14} color="#fff" />
        </View>
      )}
    </Kleinbild>
  )
}

const stil = StyleSheet.create({
  // Half of the row, also where the last one stands alone.
  kachel: { width: '48%', gap: ABSTAND.xs },
  marke: { ...MARKE, right: ABSTAND.s },
  augen: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: ABSTAND.xs },
  taten: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, paddingTop: ABSTAND.xs },
  tat: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.xs,
    minHeight: 32,
    maxWidth: '100%',
    paddingHorizontal: ABSTAND.m,
    borderRadius: R.pille,
  },
  schmal: { flexShrink: 1 },
})
