import { AppLaden } from '@/promoter/installation/AppLaden'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Landfeld } from '@/shell/kit/feld/Landfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Titel } from '@/shell/kit/seite/Titel'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { OhneCode } from '../geraet/OhneCode'
import { SozialKnoepfe } from '../sozial/SozialKnoepfe'
import { Nummernfeld } from '../telefon/Nummernfeld'
import type { Kanal } from '../typen'

const MIN_ZEICHEN = 6

interface Props {
  land: string
  setLand: (land: string) => void
  nummer: string
  setNummer: (nummer: string) => void
  fehler: string
  setFehler: (fehler: string) => void
  laeuft: boolean
  codeSenden: (kanal: Kanal) => void
  /** Confirms the number by a message from the person's own WhatsApp, where the back end allows it. */
  perWhatsApp?: () => void
  /** Lets another device of the member's say yes. */
  perGeraet: () => void
  /** Signs in by finger or face, where this phone holds a key. */
  perFinger?: () => void
}

/** One field; what needs a number comes with it. */
export function NummerSchritt({
  land,
  setLand,
  nummer,
  setNummer,
  fehler,
  setFehler,
  laeuft,
  codeSenden,
  perWhatsApp,
  perGeraet,
  perFinger,
}: Props) {
  const gehen = useGehen()
  const zuKurz = nummer.trim().length < MIN_ZEICHEN
  return (
    <>
      <Titel
        text={t('hy.titel', 'Mit deiner Handynummer')}
        unter={t('hy.unter', 'Chatte gratis mit deinen Freunden — ohne Passwort.')}
      />
      <Landfeld wert={land} setzen={setLand} />
      <Nummernfeld value={nummer} onChangeText={setNummer} onSubmitEditing={() => codeSenden('whatsapp')} />
      <Schrift art="neben" farbe="nebel">
        {t('hy.nie_gezeigt', 'Deine Nummer sieht niemand. Freunde finden dich nur, wenn du es erlaubst.')}
      </Schrift>
      <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      {perWhatsApp ? (
        <Knopf
          titel={t('wa.knopf', 'Per WhatsApp bestätigen')}
          icon="logo-whatsapp"
          onPress={perWhatsApp}
          laedt={laeuft}
          disabled={zuKurz}
        />
      ) : (
        <Knopf
          titel={t('hy.code_senden', 'Code senden')}
          onPress={() => codeSenden('whatsapp')}
          laedt={laeuft}
          disabled={zuKurz}
        />
      )}
      {zuKurz ? null : (
        <Knopf
          leise
          klein
          titel={t('hy.per_email', 'Schon ein Konto mit E-Mail? Code per E-Mail')}
          onPress={() => codeSenden('email')}
          disabled={laeuft}
        />
      )}
      {perWhatsApp && !zuKurz ? (
        <Knopf
          leise
          klein
          titel={t('hy.per_sms', 'Code per SMS senden')}
          onPress={() => codeSenden('sms')}
          disabled={laeuft}
        />
      ) : null}
      <OhneCode perGeraet={zuKurz ? undefined : perGeraet} {...{ perFinger, laeuft }} />
      <SozialKnoepfe onFehler={setFehler} />
      <Textknopf
        titel={t('hy.mit_email', 'Mit E-Mail anmelden')}
        onPress={() => gehen('/(auth)/login')}
        mittig
      />
      <Textknopf
        titel={t('hy.voll', 'Volles VELUN-Profil erstellen')}
        onPress={() => gehen('/(auth)/register')}
        mittig
      />
      <AppLaden />
    </>
  )
}
