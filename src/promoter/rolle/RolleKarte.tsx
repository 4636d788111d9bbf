import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { ansichtSetzen } from '@/shell/konto/ansicht'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { angabe, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { AnsichtWechseln } from './AnsichtWechseln'
import { KundeWerden } from './KundeWerden'
import { PausierenBeenden, Pausiert } from './Pause'
import { PromoterWerden } from './PromoterWerden'
import { ROLLE_NAME, standname } from './rollenworte'
import type { Rolle, Rollenschritt } from './typen'
import { rolleLesen, useRolle } from './useRolle'

/** Whether the account meets people, recommends the app or both, and how that changes. It stays `offen` where one comes for it. */
export function RolleKarte({ offen = false }: { offen?: boolean }) {
  const [unterwegs, setUnterwegs] = useState(false)
  const { daten: rolle, fehler: ladefehler, status, ersetzen, neuLaden } = useRolle(unterwegs)
  const { laden } = useKonto()
  const { tu, laeuft, fehler } = useTun()
  const kopf = { name: 'rolle', icon: 'swap-horizontal' } as const

  const pausieren = (pausiert: boolean) =>
    void tu(async () => {
      try {
        const neu = await api<Rolle>('/me/rolle/pause', 'PUT', { pausiert })
        await ersetzen(() => rolleLesen(neu))
      } catch (grund) {
        // The team or another device may have changed the role.
        await neuLaden()
        throw grund
      }
      if (pausiert) await ansichtSetzen('kunde')
      await laden()
    })

  if (!rolle) {
    return (
      <Faltkarte {...kopf} titel={t('rolle.du_bist', 'Du bist')} wartet={Boolean(status)}>
        {/* Without a connection the page says so, for all its cards. */}
        {status ? <Fehler text={ladefehler} nochmal={neuLaden} /> : undefined}
      </Faltkarte>
    )
  }
  const hat = (schritt: Rollenschritt) => rolle.schritte.includes(schritt)
  return (
    <Faltkarte
      {...kopf}
      titel={angabe(t('rolle.du_bist', 'Du bist'), ROLLE_NAME[rolle.rolle]())}
      stand={rolle.promoter ? `${t('rolle.promoter', 'Promoter')} · ${standname(rolle)}` : undefined}
      wartet={offen || fehler !== ''}
    >
      <View style={stil.pillen}>
        <Stand
          an={rolle.kunde}
          text={`${t('rolle.kunde', 'Kunde')} · ${rolle.kunde ? t('app.ja', 'Ja') : t('app.nein', 'Nein')}`}
        />
        <Stand an={rolle.promoter_tab} text={`${t('rolle.promoter', 'Promoter')} · ${standname(rolle)}`} />
      </View>
      {hat('ansicht_wechseln') ? <AnsichtWechseln /> : null}
      {hat('kunde_werden') ? <KundeWerden /> : null}
      {hat('promoter_werden') ? <PromoterWerden rolle={rolle} onLos={() => setUnterwegs(true)} /> : null}
      {rolle.promoter === 'antrag_offen' ? (
        <Schrift art="neben">
          {t(
            'rolle.antrag_offen',
            'Dein Promoter-Antrag ist eingereicht — wir melden uns per E-Mail. Bis dahin bleibt alles, wie es ist.',
          )}
        </Schrift>
      ) : null}
      {hat('fortsetzen') ? <Pausiert laeuft={laeuft} onFortsetzen={() => pausieren(false)} /> : null}
      {hat('pausieren') || hat('beenden') ? (
        <PausierenBeenden
          laeuft={laeuft}
          onPausieren={hat('pausieren') ? () => pausieren(true) : undefined}
          kuendigungAn={rolle.kuendigung_an}
        />
      ) : null}
      {fehler || ladefehler ? <Hinweis art="fehler" text={fehler || ladefehler} /> : null}
    </Faltkarte>
  )
}

const Stand = ({ an, text }: { an: boolean; text: string }) => (
  <View style={[stil.pille, { borderColor: an ? F.korall : F.linie }]}>
    <Schrift art="klein" staerke={700} farbe={an ? 'korall' : 'nebel'}>
      {text}
    </Schrift>
  </View>
)

const stil = StyleSheet.create({
  pillen: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  pille: {
    paddingVertical: ABSTAND.xs,
    paddingHorizontal: ABSTAND.m,
    borderWidth: 1,
    borderRadius: R.pille,
  },
})
