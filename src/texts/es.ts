import type { Uebersetzung } from './de'
import { af } from './es/af'
import { anon } from './es/anon'
import { app } from './es/app'
import { arolle } from './es/arolle'
import { bf } from './es/bf'
import { cl } from './es/cl'
import { code } from './es/code'
import { ea } from './es/ea'
import { ef } from './es/ef'
import { f } from './es/f'
import { g } from './es/g'
import { ges } from './es/ges'
import { gruppe } from './es/gruppe'
import { hy } from './es/hy'
import { ii } from './es/ii'
import { intim } from './es/intim'
import { k } from './es/k'
import { ka } from './es/ka'
import { kat } from './es/kat'
import { konto } from './es/konto'
import { land } from './es/land'
import { launch } from './es/launch'
import { lf } from './es/lf'
import { lm } from './es/lm'
import { login } from './es/login'
import { lust } from './es/lust'
import { nav } from './es/nav'
import { oft } from './es/oft'
import { partner } from './es/partner'
import { partnerkarte } from './es/partnerkarte'
import { pg } from './es/pg'
import { planer } from './es/planer'
import { profil } from './es/profil'
import { push } from './es/push'
import { raum } from './es/raum'
import { reg } from './es/reg'
import { rf } from './es/rf'
import { rfo } from './es/rfo'
import { rk } from './es/rk'
import { rm } from './es/rm'
import { rolle } from './es/rolle'
import { rs } from './es/rs'
import { sk } from './es/sk'
import { sz } from './es/sz'
import { tf } from './es/tf'
import { tfb } from './es/tfb'
import { tfo } from './es/tfo'
import { ui } from './es/ui'
import { vp } from './es/vp'
import { wa } from './es/wa'
import { zeit } from './es/zeit'

export const es: Uebersetzung = {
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
