import type { Uebersetzung } from './de'
import { af } from './fr/af'
import { anon } from './fr/anon'
import { app } from './fr/app'
import { arolle } from './fr/arolle'
import { bf } from './fr/bf'
import { cl } from './fr/cl'
import { code } from './fr/code'
import { ea } from './fr/ea'
import { ef } from './fr/ef'
import { f } from './fr/f'
import { g } from './fr/g'
import { ges } from './fr/ges'
import { gruppe } from './fr/gruppe'
import { hy } from './fr/hy'
import { ii } from './fr/ii'
import { intim } from './fr/intim'
import { k } from './fr/k'
import { ka } from './fr/ka'
import { kat } from './fr/kat'
import { konto } from './fr/konto'
import { land } from './fr/land'
import { launch } from './fr/launch'
import { lf } from './fr/lf'
import { lm } from './fr/lm'
import { login } from './fr/login'
import { lust } from './fr/lust'
import { nav } from './fr/nav'
import { oft } from './fr/oft'
import { partner } from './fr/partner'
import { partnerkarte } from './fr/partnerkarte'
import { pg } from './fr/pg'
import { planer } from './fr/planer'
import { profil } from './fr/profil'
import { push } from './fr/push'
import { raum } from './fr/raum'
import { reg } from './fr/reg'
import { rf } from './fr/rf'
import { rfo } from './fr/rfo'
import { rk } from './fr/rk'
import { rm } from './fr/rm'
import { rolle } from './fr/rolle'
import { rs } from './fr/rs'
import { sk } from './fr/sk'
import { sz } from './fr/sz'
import { tf } from './fr/tf'
import { tfb } from './fr/tfb'
import { tfo } from './fr/tfo'
import { ui } from './fr/ui'
import { vp } from './fr/vp'
import { wa } from './fr/wa'
import { zeit } from './fr/zeit'

export const fr: Uebersetzung = {
  af,
  anon,
  app,
  arolle,
  bf,
  cl,
  code,
  ea,
  ef,
  f,
  g,
  ges,
  gruppe,
  hy,
  ii,
  intim,
  k,
  ka,
  kat,
  konto,
  land,
  launch,
  lf,
  lm,
  login,
  lust,
  nav,
  oft,
  partner,
  partnerkarte,
  pg,
  planer,
  profil,
  push,
  raum,
  reg,
  rf,
  rfo,
  rk,
  rm,
  rolle,
  rs,
  sk,
  sz,
  tf,
  tfb,
  tfo,
  ui,
  vp,
  wa,
  zeit,
}
