import { router } from 'expo-router'
import { useState } from 'react'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { beitrittText } from '../beitritt'
import type { Erlebnis } from '../typen'
import { laeuft as findetStatt, mitAltersgrenze, sofort, unterFreunden, zeigtSich } from './regeln'
import type { Geladenes, Tun } from './useErlebnis'

interface Props {
  e: Geladenes
  /** The code of the link that led here. */
  einladung: string
  tun: Tun
  laeuft: boolean
}

/** What the member is to the experience, and the next step from there. */
export function Mitmachen(props: Props) {
  const { e, tun, laeuft } = props
  const offen = findetStatt(e)
  const gehen = (titel: string, fragen?: () => Promise<boolean>) => (
    <Knopf
      leise
      klein
      titel={titel}
      laedt={laeuft}
      onPress={async () => {
        if (!fragen || (await fragen())) await tun('verlassen')
      }}
    />
  )
  switch (e.ich) {
    case '':
    case 'eingeladen':
      return offen ? <Beitritt {...props} /> : null
    case 'angefragt':
      return (
        <Karte>
          <Schrift>{t('ui.e_wartet', 'Deine Anfrage ist beim Gastgeber.')}</Schrift>
          {gehen(t('ui.e_zurueckziehen', 'Anfrage zurückziehen'))}
        </Karte>
      )
    case 'abgelehnt':
      return <Hinweis text={t('ui.e_abgelehnt', 'Der Gastgeber hat diesmal abgesagt.')} />
    case 'warteliste':
      return (
        <Karte>
          <Schrift>
            {t(
              'ewz.wartet',
              'Du bist auf der Warteliste — Platz {n}. Wird ein Platz frei, rückst du automatisch nach.',
              { n: e.warteliste?.platz ?? '?' },
            )}
          </Schrift>
          {offen ? gehen(t('ewz.warteliste_gehen', 'Von der Warteliste gehen')) : null}
        </Karte>
      )
    case 'dabei':
      return e.vorbei || !offen ? null : (
        <Karte>
          <Schrift staerke={700} farbe="minze">
            ✓ {t('ui.du_dabei', 'du bist dabei')}
          </Schrift>
          {unterFreunden(e) ? null : (
            <Name
              wert={e.ich_zeige}
              // It turns once that is saved.
              setzen={(an) => void tun('zeigen', { an }, undefined, 'PUT')}
            />
          )}
          {gehen(t('ui.e_abmelden', 'Doch nicht dabei'), e.begonnen ? () => wirklichGehen(e) : undefined)}
        </Karte>
      )
    default:
      return null
  }
}

/** On the way there is more to lose than a seat. */
function wirklichGehen({ sicher }: Erlebnis): Promise<boolean> {
  const titel = t('ui.e_abmelden', 'Doch nicht dabei')
  const folgen = [
    t('ui.e_gehen_t', 'Dein Platz wird frei, und deine Fotos im Album werden gelöscht.'),
    sicher?.checkin &&
      t('ui.e_gehen_netz', 'Spätestens in einer Stunde fragen wir dich, ob du gut angekommen bist.'),
  ]
  return bestaetigen(titel, titel, folgen.filter(Boolean).join(' '))
}

const Name = (props: { wert: boolean; setzen: (an: boolean) => void }) => (
  <SchalterZeile label={t('ui.e_zeigen', 'Andere Teilnehmende dürfen meinen Namen sehen')} {...props} />
)

function Beitritt({ e, einladung, tun, laeuft }: Props) {
  const [zeigen, setZeigen] = useState(zeigtSich(e))
  const eingeladen = e.ich === 'eingeladen'
  const { me } = useKonto()
  const gehen = useGehen()
  const ja = () => void tun('teilnehmen', { zeigen, einladung }, ({ ich }) => beitrittText(ich))
  const voll = e.belegt >= e.plaetze
  const worte =
    voll && e.warteliste_an
      ? t('ui.e_auf_warteliste', 'Auf die Warteliste')
      : !sofort(e)
        ? t('ui.e_anfragen', 'Mitmachen anfragen')
        : eingeladen
          ? t('ui.e_einladung_ja', 'Einladung annehmen')
          : t('ui.e_mitmachen', 'Ich bin dabei')

  async function nein() {
    const titel = t('ui.e_einladung_nein', 'Einladung ablehnen')
    const text = t('ui.e_einladung_nein_t', 'Der Gastgeber erfährt nicht, dass du abgelehnt hast.')
    if (!(await bestaetigen(titel, titel, text))) return
    if (!(await tun('einladung/ablehnen'))) return
    if (router.canGoBack()) router.back()
    else router.replace('/')
  }

  return (
    <Karte titel={eingeladen ? t('ui.e_eingeladen', 'Du bist eingeladen') : undefined} icon="mail-open">
      {e.einladung ? (
        <Schrift>
          {t('ui.e_eingeladen_von', '{name} hat dich eingeladen.', { name: e.einladung.von })}
        </Schrift>
      ) : null}
      {voll && !e.warteliste_an ? (
        <Schrift farbe="nebel">{t('ui.e_voll', 'Alle Plätze sind vergeben.')}</Schrift>
      ) : me?.geburt_offen && mitAltersgrenze(e) ? (
        <>
          <Schrift farbe="nebel">
            {t('ui.e_alter_offen', 'Dieses Event ist für Leute von {von} bis {bis} Jahren.', {
              von: e.alter_von,
              bis: e.alter_bis,
            })}
          </Schrift>
          <Knopf
            titel={t('ui.e_alter_sagen', 'Geburtsdatum angeben')}
            onPress={() => gehen({ pathname: '/geburtsdatum', params: { erlebnis: e.id } })}
          />
        </>
      ) : (
        <>
          {unterFreunden(e) ? null : <Name wert={zeigen} setzen={setZeigen} />}
          <Knopf titel={worte} laedt={laeuft} onPress={ja} />
        </>
      )}
      {eingeladen ? (
        <Knopf
          leise
          klein
          titel={t('ui.e_einladung_nein', 'Einladung ablehnen')}
          disabled={laeuft}
          onPress={() => void nein()}
        />
      ) : null}
    </Karte>
  )
}
