import type { Uebersetzung } from './de'
import { af } from './ru/af'
import { anon } from './ru/anon'
import { app } from './ru/app'
import { arolle } from './ru/arolle'
import { bf } from './ru/bf'
import { cl } from './ru/cl'
import { code } from './ru/code'
import { ea } from './ru/ea'
import { ef } from './ru/ef'
import { f } from './ru/f'
import { g } from './ru/g'
import { ges } from './ru/ges'
import { gruppe } from './ru/gruppe'
import { hy } from './ru/hy'
import { ii } from './ru/ii'
import { intim } from './ru/intim'
import { k } from './ru/k'
import { ka } from './ru/ka'
import { kat } from './ru/kat'
import { konto } from './ru/konto'
import { land } from './ru/land'
import { launch } from './ru/launch'
import { lf } from './ru/lf'
import { lm } from './ru/lm'
import { login } from './ru/login'
import { lust } from './ru/lust'
import { nav } from './ru/nav'
import { oft } from './ru/oft'
import { partner } from './ru/partner'
import { partnerkarte } from './ru/partnerkarte'
import { pg } from './ru/pg'
import { planer } from './ru/planer'
import { profil } from './ru/profil'
import { push } from './ru/push'
import { raum } from './ru/raum'
import { reg } from './ru/reg'
import { rf } from './ru/rf'
import { rfo } from './ru/rfo'
import { rk } from './ru/rk'
import { rm } from './ru/rm'
import { rolle } from './ru/rolle'
import { rs } from './ru/rs'
import { sk } from './ru/sk'
import { sz } from './ru/sz'
import { tf } from './ru/tf'
import { tfb } from './ru/tfb'
import { tfo } from './ru/tfo'
import { ui } from './ru/ui'
import { vp } from './ru/vp'
import { wa } from './ru/wa'
import { zeit } from './ru/zeit'

export const ru: Uebersetzung = {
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
