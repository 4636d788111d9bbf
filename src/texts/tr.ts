import type { Uebersetzung } from './de'
import { af } from './tr/af'
import { anon } from './tr/anon'
import { app } from './tr/app'
import { arolle } from './tr/arolle'
import { bf } from './tr/bf'
import { cl } from './tr/cl'
import { code } from './tr/code'
import { ea } from './tr/ea'
import { ef } from './tr/ef'
import { f } from './tr/f'
import { g } from './tr/g'
import { ges } from './tr/ges'
import { gruppe } from './tr/gruppe'
import { hy } from './tr/hy'
import { ii } from './tr/ii'
import { intim } from './tr/intim'
import { k } from './tr/k'
import { ka } from './tr/ka'
import { kat } from './tr/kat'
import { konto } from './tr/konto'
import { land } from './tr/land'
import { launch } from './tr/launch'
import { lf } from './tr/lf'
import { lm } from './tr/lm'
import { login } from './tr/login'
import { lust } from './tr/lust'
import { nav } from './tr/nav'
import { oft } from './tr/oft'
import { partner } from './tr/partner'
import { partnerkarte } from './tr/partnerkarte'
import { pg } from './tr/pg'
import { planer } from './tr/planer'
import { profil } from './tr/profil'
import { push } from './tr/push'
import { raum } from './tr/raum'
import { reg } from './tr/reg'
import { rf } from './tr/rf'
import { rfo } from './tr/rfo'
import { rk } from './tr/rk'
import { rm } from './tr/rm'
import { rolle } from './tr/rolle'
import { rs } from './tr/rs'
import { sk } from './tr/sk'
import { sz } from './tr/sz'
import { tf } from './tr/tf'
import { tfb } from './tr/tfb'
import { tfo } from './tr/tfo'
import { ui } from './tr/ui'
import { vp } from './tr/vp'
import { wa } from './tr/wa'
import { zeit } from './tr/zeit'

export const tr: Uebersetzung = {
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
