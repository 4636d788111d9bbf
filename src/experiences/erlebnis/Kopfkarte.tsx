import { StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Erlebnis } from '../typen'
import { tageText, zeitraum } from './regeln'

/** When, where and with whom. */
export function Kopfkarte({ e }: { e: Erlebnis }) {
  const { treffpunkt, belegt: b, plaetze: p, partner_event: angebot } = e
  const tage = tageText(e)
  const zeilen = [
    `🗓 ${zeitraum(e)}`,
    tage && `🏕 ${tage}`,
    `📍 ${treffpunkt.name}${treffpunkt.partner_id ? ` · ${t('bte.partner', 'VELUN-Partner')}` : ''}`,
    `👥 ${t('ui.plaetze', '{b} von {p} Plätzen', { b, p })} · ${e.alter_von}–${e.alter_bis} ${t('ui.jahre', 'Jahre')}`,
  ]
  const teilnahme =
    e.teilnahme === 'sofort' ? t('ui.e_sofort', 'Sofort dabei') : t('ui.e_anfrage_kurz', 'auf Anfrage')
  return (
    <Karte>
      <View style={stil.zeilen}>
        {zeilen.filter(Boolean).map((zeile) => (
          <Schrift key={zeile}>{zeile}</Schrift>
        ))}
        <Schrift farbe="nebel">
          {t('ui.e_gastgeber', 'Gastgeber: {name}', { name: e.gastgeber })} · {teilnahme}
        </Schrift>
      </View>
      {angebot?.vorteil ? <Schrift art="neben">🎁 {angebot.vorteil}</Schrift> : null}
      {angebot?.inbegriffen ? (
        <Wort titel={t('ui.inbegriffen', 'Inbegriffen')} text={angebot.inbegriffen} />
      ) : null}
      {angebot?.wichtig ? <Wort titel={t('ui.wichtig', 'Wichtig zu wissen')} text={angebot.wichtig} /> : null}
    </Karte>
  )
}

const Wort = ({ titel, text }: { titel: string; text: string }) => (
  <Schrift art="neben">
    <Schrift art="neben" staerke={700}>
      {titel}:{' '}
    </Schrift>
    {text}
  </Schrift>
)

const stil = StyleSheet.create({ zeilen: { gap: 6 } })
