import { LinearGradient } from 'expo-linear-gradient'
import { type Ref, useState } from 'react'
import { type GestureResponderEvent, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { name } from '@/shell/optionsname'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { PersonFoto } from '../PersonFoto'
import { PrivatPille } from '../PrivatPille'
import type { Antwortart, Vorschlag } from '../typen'
import { Kartenpille } from './Kartenpille'
import { ortsteile, zbText } from './kartentext'
import { Stempel, useWeg, type Werfbar, Wurfkarte } from './Wurfkarte'
import { HOCH_SCHWELLE, naechstesFoto } from './wurf'

interface Props {
  k: Vorschlag
  obenauf: boolean
  fest?: boolean
  onAktion: (art: Antwortart) => void
  onDetails: () => void
  ref?: Ref<Werfbar>
}

/** After a drag a browser reports a click, too. */
const NACHKLICK_MS = 250

/** On a card lower than this the name alone leaves the face free. */
const ENG = 220

/** And on one lower than this the name lies where the badges would. */
const NIEDRIG = 110

/** A person to be answered. */
export function WischKarte({ k, obenauf, fest, onAktion, onDetails, ref }: Props) {
  const weg = useWeg()
  const [foto, setFoto] = useState(0)
  const [{ width: breite, height: hoehe }, setMass] = useState({ width: 1, height: ENG })
  const { width: fenster, fontScale } = useWindowDimensions()
  const platz = hoehe / fontScale

  function tippen({ nativeEvent }: GestureResponderEvent) {
    if (Date.now() - weg.losgelassen.get() < NACHKLICK_MS) return
    // A key has no place on the card: it opens the person.
    const links = (fenster - breite) / 2
    const stelle = nativeEvent.pageX ? (nativeEvent.pageX - links) / breite : 0.5
    const neues = naechstesFoto(stelle, foto, k.fotos.length)
    if (neues === undefined) onDetails()
    else setFoto(neues)
  }

  return (
    <Wurfkarte art="person" weg={weg} obenauf={obenauf} fest={fest} onWurf={onAktion} ref={ref}>
      <Pressable
        role="button"
        aria-label={`${k.name}, ${k.alter}. ${t('ent.profil_ansehen', 'Profil ansehen')}`}
        onPress={tippen}
        onLayout={({ nativeEvent }) => setMass(nativeEvent.layout)}
        style={[StyleSheet.absoluteFill, { backgroundColor: F.pflaumeHell }]}
      >
        {/* A browser would let the mouse drag the picture away. */}
        <View style={stil.foto}>
          {[true, false].map((vorab) => (
            <PersonFoto
              key={String(vorab)}
              vorab={vorab}
              uid={k.user_id}
              foto={k.fotos[foto] ?? k.fotos[0]}
              style={StyleSheet.absoluteFill}
            />
          ))}
        </View>
      </Pressable>
      <LinearGradient
        colors={['rgba(22,10,28,0)', 'rgba(22,10,28,.65)', 'rgba(22,10,28,.94)']}
        style={stil.schatten}
      />
      {k.fotos.length > 1 && (
        <View style={stil.striche}>
          {k.fotos.map((eines, i) => (
            <View key={eines} style={[stil.strich, i !== foto && stil.anderer]} />
          ))}
        </View>
      )}
      {platz < NIEDRIG ? null : <Oben k={k} />}
      <Unten k={k} eng={platz < ENG} />
      <Stempel weg={weg} bei="ja" hoch={HOCH_SCHWELLE} text="♥" farbe="#6bffb0" />
      <Stempel
        weg={weg}
        bei="nein"
        hoch={HOCH_SCHWELLE}
        text={t('app.nicht_fuer_mich', 'NICHT FÜR MICH')}
        farbe="#ff8a8a"
      />
      <Stempel weg={weg} bei="sehr" hoch={HOCH_SCHWELLE} text="♥♥" farbe="#c9a6ff" />
    </Wurfkarte>
  )
}

function Oben({ k }: { k: Vorschlag }) {
  const neues = zbText(k)
  return (
    <View style={stil.oben}>
      <View style={stil.reihe}>
        <Kartenpille>
          <Schrift groesse={16} staerke={800} farbe="#ff8fab">
            {prozentText(k.score)}
          </Schrift>
          {`  ${t('ent.passung', 'Passung')}`}
        </Kartenpille>
        {k.des_tages ? (
          <Kartenpille
            bunt
            style={stil.schmal}
          >{`★ ${t('app.match_des_tages', 'Vorschlag des Tages')}`}</Kartenpille>
        ) : (
          k.lust && (
            <Kartenpille
              style={stil.schmal}
            >{`${k.lust.emoji} ${t(`lust.${k.lust.art}`, k.lust.art)}`}</Kartenpille>
          )
        )}
      </View>
      {k.zweiter_blick && (neues || k.zweiter_blick.mag_dich) && (
        <View style={stil.neues}>
          {neues ? (
            <Schrift art="neben" farbe="#fff">
              <Schrift art="neben" staerke={700} farbe="#fff">
                {t('wm.neu_bei', 'Neu bei {name}:', { name: k.name })}
              </Schrift>{' '}
              {neues}
            </Schrift>
          ) : null}
          {k.zweiter_blick.mag_dich && (
            <Schrift art="neben" farbe="#fff">
              {`♥ ${t('wm.mag_dich', '{name} mag dich inzwischen', { name: k.name })}`}
            </Schrift>
          )}
        </View>
      )}
    </View>
  )
}

function Unten({ k, eng }: { k: Vorschlag; eng: boolean }) {
  return (
    <View style={stil.unten}>
      <Schrift art="titel" farbe="#fff" numberOfLines={1}>
        {`${k.name} ${k.alter}`}
        {k.verifiziert && (
          <Schrift groesse={22} staerke={800} farbe="#6bffb0">
            {' ✓'}
          </Schrift>
        )}
        {k.handy_bestaetigt && <Schrift groesse={18}>{' 📱'}</Schrift>}
      </Schrift>
      {eng ? null : <Angaben k={k} />}
    </View>
  )
}

function Angaben({ k }: { k: Vorschlag }) {
  const orte = ortsteile(k).join(' · ')
  return (
    <>
      {orte ? <Zeile>{orte}</Zeile> : null}
      {k.gemeinsame_freunde ? (
        <Zeile>
          {`👥 ${
            k.gemeinsame_freunde === 1
              ? t('gc.gem_freund', '1 deiner Freunde kennt {name}', { name: k.name })
              : t('gc.gem_freunde', '{n} deiner Freunde kennen {name}', {
                  n: k.gemeinsame_freunde,
                  name: k.name,
                })
          }`}
        </Zeile>
      ) : null}
      {k.ziel && k.kontext === 'dating' ? (
        <Zeile>{`${t('app.sucht_dp', 'Sucht:')} ${name(k.ziel)}`}</Zeile>
      ) : null}
      <PrivatPille privat={k.privat} />
      {k.tagesfrage && (
        <Kartenpille>
          {`${k.tagesfrage.frage} `}
          <Schrift art="klein" staerke={800} farbe="#fff">
            {k.tagesfrage.antwort}
          </Schrift>
        </Kartenpille>
      )}
    </>
  )
}

const Zeile = ({ children }: { children: string }) => (
  <Schrift art="neben" farbe="#fff" numberOfLines={1}>
    {children}
  </Schrift>
)

const stil = StyleSheet.create({
  foto: { flex: 1, pointerEvents: 'none' },
  schatten: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '55%', pointerEvents: 'none' },
  striche: {
    position: 'absolute',
    top: 8,
    left: 14,
    right: 14,
    flexDirection: 'row',
    gap: 4,
    pointerEvents: 'none',
  },
  strich: { flex: 1, height: 3, borderRadius: 2, backgroundColor: '#fff' },
  anderer: { backgroundColor: 'rgba(255,255,255,.35)' },
  oben: { position: 'absolute', top: 18, left: 14, right: 14, gap: ABSTAND.s, pointerEvents: 'none' },
  reihe: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: ABSTAND.s,
  },
  schmal: { flexShrink: 1 },
  neues: { padding: 10, borderRadius: 14, gap: 2, backgroundColor: 'rgba(22,10,28,.72)' },
  unten: { position: 'absolute', left: 18, right: 18, bottom: 16, gap: 3, pointerEvents: 'box-none' },
})
