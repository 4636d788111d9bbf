import type { Uebersetzung } from './de'
import { af } from './pt/af'
import { anon } from './pt/anon'
import { app } from './pt/app'
import { arolle } from './pt/arolle'
import { bf } from './pt/bf'
import { cl } from './pt/cl'
import { code } from './pt/code'
import { ea } from './pt/ea'
import { ef } from './pt/ef'
import { f } from './pt/f'
import { g } from './pt/g'
import { ges } from './pt/ges'
import { gruppe } from './pt/gruppe'
import { hy } from './pt/hy'
import { ii } from './pt/ii'
import { intim } from './pt/intim'
import { k } from './pt/k'
import { ka } from './pt/ka'
import { kat } from './pt/kat'
import { konto } from './pt/konto'
import { land } from './pt/land'
import { launch } from './pt/launch'
import { lf } from './pt/lf'
import { lm } from './pt/lm'
import { login } from './pt/login'
import { lust } from './pt/lust'
import { nav } from './pt/nav'
import { oft } from './pt/oft'
import { partner } from './pt/partner'
import { partnerkarte } from './pt/partnerkarte'
import { pg } from './pt/pg'
import { planer } from './pt/planer'
import { profil } from './pt/profil'
import { push } from './pt/push'
import { raum } from './pt/raum'
import { reg } from './pt/reg'
import { rf } from './pt/rf'
import { rfo } from './pt/rfo'
import { rk } from './pt/rk'
import { rm } from './pt/rm'
import { rolle } from './pt/rolle'
import { rs } from './pt/rs'
import { sk } from './pt/sk'
import { sz } from './pt/sz'
import { tf } from './pt/tf'
import { tfb } from './pt/tfb'
import { tfo } from './pt/tfo'
import { ui } from './pt/ui'
import { vp } from './pt/vp'
import { wa } from './pt/wa'
import { zeit } from './pt/zeit'

export const pt: Uebersetzung = {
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
