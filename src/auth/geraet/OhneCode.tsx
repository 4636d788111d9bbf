import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'

interface Props {
  /** Lets another device of the member's say yes, once it is known whose account is meant. */
  perGeraet?: () => void
  /** Signs in by finger or face, where this phone holds a key. */
  perFinger?: () => void
  laeuft: boolean
}

/** The ways into an account that need no code. */
export const OhneCode = ({ perGeraet, perFinger, laeuft }: Props) => (
  <>
    {perGeraet ? (
      <>
        <Knopf
          leise
          klein
          titel={t('gaf.knopf', 'Auf meinem anderen Gerät bestätigen')}
          icon="phone-portrait-outline"
          onPress={perGeraet}
          disabled={laeuft}
        />
        <Schrift art="klein" farbe="nebel" style={{ textAlign: 'center' }}>
          {t(
            'gaf.unter',
            'Schon auf einem anderen Gerät bei VELUN angemeldet? Dort tippst du «Ja, ich bin es» — gratis, ohne Code.',
          )}
        </Schrift>
      </>
    ) : null}
    {perFinger ? (
      <Knopf
        leise
        titel={t('app.bio_login', 'Mit Fingerabdruck / Gesicht anmelden')}
        icon="finger-print"
        onPress={perFinger}
        disabled={laeuft}
      />
    ) : null}
  </>
)
