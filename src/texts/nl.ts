import type { Uebersetzung } from './de'
import { af } from './nl/af'
import { anon } from './nl/anon'
import { app } from './nl/app'
import { arolle } from './nl/arolle'
import { bf } from './nl/bf'
import { cl } from './nl/cl'
import { code } from './nl/code'
import { ea } from './nl/ea'
import { ef } from './nl/ef'
import { f } from './nl/f'
import { g } from './nl/g'
import { ges } from './nl/ges'
import { gruppe } from './nl/gruppe'
import { hy } from './nl/hy'
import { ii } from './nl/ii'
import { intim } from './nl/intim'
import { k } from './nl/k'
import { ka } from './nl/ka'
import { kat } from './nl/kat'
import { konto } from './nl/konto'
import { land } from './nl/land'
import { launch } from './nl/launch'
import { lf } from './nl/lf'
import { lm } from './nl/lm'
import { login } from './nl/login'
import { lust } from './nl/lust'
import { nav } from './nl/nav'
import { oft } from './nl/oft'
import { partner } from './nl/partner'
import { partnerkarte } from './nl/partnerkarte'
import { pg } from './nl/pg'
import { planer } from './nl/planer'
import { profil } from './nl/profil'
import { push } from './nl/push'
import { raum } from './nl/raum'
import { reg } from './nl/reg'
import { rf } from './nl/rf'
import { rfo } from './nl/rfo'
import { rk } from './nl/rk'
import { rm } from './nl/rm'
import { rolle } from './nl/rolle'
import { rs } from './nl/rs'
import { sk } from './nl/sk'
import { sz } from './nl/sz'
import { tf } from './nl/tf'
import { tfb } from './nl/tfb'
import { tfo } from './nl/tfo'
import { ui } from './nl/ui'
import { vp } from './nl/vp'
import { wa } from './nl/wa'
import { zeit } from './nl/zeit'

export const nl: Uebersetzung = {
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
