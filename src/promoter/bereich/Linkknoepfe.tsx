import { StyleSheet, View } from 'react-native'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { kopieren } from '@/shell/kopieren'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { linkTeilen } from './linkTeilen'
import { useDank } from './useDank'

/** Hands a link on. Where the device has no way to share, it is copied, and the button says so. */
export function Linkknoepfe({ link }: { link: string }) {
  const { tu, fehler } = useTun()
  const { gedankt, danken } = useDank()

  return (
    <>
      <View style={stil.reihe}>
        <Knopf
          klein
          leise
          icon="copy-outline"
          titel={gedankt ? t('pr.kopiert', 'Kopiert ✓') : t('ui.kopieren', 'Kopieren')}
          onPress={() =>
            tu(async () => {
              await kopieren(link)
              danken()
            })
          }
        />
        <Knopf
          klein
          icon="share-social-outline"
          titel={t('app.pr_teilen', 'Teilen')}
          onPress={async () => {
            if (await linkTeilen(link)) danken()
          }}
        />
      </View>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}

const stil = StyleSheet.create({ reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s } })
