import type { Uebersetzung } from './de'
import { af } from './it/af'
import { anon } from './it/anon'
import { app } from './it/app'
import { arolle } from './it/arolle'
import { bf } from './it/bf'
import { cl } from './it/cl'
import { code } from './it/code'
import { ea } from './it/ea'
import { ef } from './it/ef'
import { f } from './it/f'
import { g } from './it/g'
import { ges } from './it/ges'
import { gruppe } from './it/gruppe'
import { hy } from './it/hy'
import { ii } from './it/ii'
import { intim } from './it/intim'
import { k } from './it/k'
import { ka } from './it/ka'
import { kat } from './it/kat'
import { konto } from './it/konto'
import { land } from './it/land'
import { launch } from './it/launch'
import { lf } from './it/lf'
import { lm } from './it/lm'
import { login } from './it/login'
import { lust } from './it/lust'
import { nav } from './it/nav'
import { oft } from './it/oft'
import { partner } from './it/partner'
import { partnerkarte } from './it/partnerkarte'
import { pg } from './it/pg'
import { planer } from './it/planer'
import { profil } from './it/profil'
import { push } from './it/push'
import { raum } from './it/raum'
import { reg } from './it/reg'
import { rf } from './it/rf'
import { rfo } from './it/rfo'
import { rk } from './it/rk'
import { rm } from './it/rm'
import { rolle } from './it/rolle'
import { rs } from './it/rs'
import { sk } from './it/sk'
import { sz } from './it/sz'
import { tf } from './it/tf'
import { tfb } from './it/tfb'
import { tfo } from './it/tfo'
import { ui } from './it/ui'
import { vp } from './it/vp'
import { wa } from './it/wa'
import { zeit } from './it/zeit'

export const it: Uebersetzung = {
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
