import { EinladerFrage } from '@/promoter/einladerfrage/EinladerFrage'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { WiboZiel } from '@/shell/wibo/WiboZiel'
import { Geschlechtwahl } from '../felder/Geschlechtwahl'
import type { Felder } from './felder'
import { Haken } from './Haken'
import { SatzMitLink } from './SatzMitLink'

interface Props {
  felder: Felder
  setzen: (neue: Partial<Felder>) => void
  /** The short form asks for the contract of who recommends the app. */
  kurz: boolean
  fehler: string
  laeuft: boolean
  senden: () => void
}

/** The end of every form for a full account, down to its button. */
export function Zusagen({ felder, setzen, kurz, fehler, laeuft, senden }: Props) {
  const { absicht, geschlecht, land, vertrag, agb } = felder
  return (
    <>
      {absicht && absicht !== 'promoter' ? (
        <Geschlechtwahl wert={geschlecht} setzen={(wert) => setzen({ geschlecht: wert })} />
      ) : null}
      <EinladerFrage
        land={land}
        onOffen={(einladerOffen) => setzen({ einladerOffen })}
        onFertig={(gewaehlt) => setzen({ niemand: !gewaehlt })}
      />
      {kurz && absicht === 'beides' ? (
        <Haken
          an={vertrag}
          setzen={(an) => setzen({ vertrag: an })}
          satz={(vertrag) =>
            t(
              'ae.vertrag_haken',
              'Ich will mitverdienen: Ich akzeptiere den {vertrag} und werbe ehrlich — nur echte Aussagen, kein Spam, keine Fake-Konten.',
              { vertrag },
            )
          }
          wort={t('pr.vertrag', 'Promoter-Vertrag')}
          url="/promoter/vertrag"
        />
      ) : null}
      <Haken
        an={agb}
        setzen={(an) => setzen({ agb: an })}
        satz={(agb) =>
          t(
            'reg.ab18_agb',
            'Ich bestätige, dass ich mindestens 18 Jahre alt bin, und akzeptiere die {agb}.',
            { agb },
          )
        }
        wort={t('reg.agb_name', 'AGB')}
        url="/agb"
      />
      <SatzMitLink
        farbe="nebel"
        satz={(datenschutz) =>
          t('reg.datenschutz_satz', 'Wie wir deine Daten bearbeiten, erfährst du in der {datenschutz}.', {
            datenschutz,
          })
        }
        wort={t('reg.datenschutz', 'Datenschutzerklärung')}
        url="/datenschutz"
      />
      <Platz luecke={ABSTAND.l}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <WiboZiel id="reg-absenden">
        <Knopf titel={t('app.konto_anlegen', 'Konto anlegen')} onPress={senden} laedt={laeuft} />
      </WiboZiel>
    </>
  )
}
