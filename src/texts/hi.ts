import type { Uebersetzung } from './de'
import { af } from './hi/af'
import { anon } from './hi/anon'
import { app } from './hi/app'
import { arolle } from './hi/arolle'
import { bf } from './hi/bf'
import { cl } from './hi/cl'
import { code } from './hi/code'
import { ea } from './hi/ea'
import { ef } from './hi/ef'
import { f } from './hi/f'
import { g } from './hi/g'
import { ges } from './hi/ges'
import { gruppe } from './hi/gruppe'
import { hy } from './hi/hy'
import { ii } from './hi/ii'
import { intim } from './hi/intim'
import { k } from './hi/k'
import { ka } from './hi/ka'
import { kat } from './hi/kat'
import { konto } from './hi/konto'
import { land } from './hi/land'
import { launch } from './hi/launch'
import { lf } from './hi/lf'
import { lm } from './hi/lm'
import { login } from './hi/login'
import { lust } from './hi/lust'
import { nav } from './hi/nav'
import { oft } from './hi/oft'
import { partner } from './hi/partner'
import { partnerkarte } from './hi/partnerkarte'
import { pg } from './hi/pg'
import { planer } from './hi/planer'
import { profil } from './hi/profil'
import { push } from './hi/push'
import { raum } from './hi/raum'
import { reg } from './hi/reg'
import { rf } from './hi/rf'
import { rfo } from './hi/rfo'
import { rk } from './hi/rk'
import { rm } from './hi/rm'
import { rolle } from './hi/rolle'
import { rs } from './hi/rs'
import { sk } from './hi/sk'
import { sz } from './hi/sz'
import { tf } from './hi/tf'
import { tfb } from './hi/tfb'
import { tfo } from './hi/tfo'
import { ui } from './hi/ui'
import { vp } from './hi/vp'
import { wa } from './hi/wa'
import { zeit } from './hi/zeit'

export const hi: Uebersetzung = {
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
