import type { Uebersetzung } from './de'
import { af } from './pl/af'
import { anon } from './pl/anon'
import { app } from './pl/app'
import { arolle } from './pl/arolle'
import { bf } from './pl/bf'
import { cl } from './pl/cl'
import { code } from './pl/code'
import { ea } from './pl/ea'
import { ef } from './pl/ef'
import { f } from './pl/f'
import { g } from './pl/g'
import { ges } from './pl/ges'
import { gruppe } from './pl/gruppe'
import { hy } from './pl/hy'
import { ii } from './pl/ii'
import { intim } from './pl/intim'
import { k } from './pl/k'
import { ka } from './pl/ka'
import { kat } from './pl/kat'
import { konto } from './pl/konto'
import { land } from './pl/land'
import { launch } from './pl/launch'
import { lf } from './pl/lf'
import { lm } from './pl/lm'
import { login } from './pl/login'
import { lust } from './pl/lust'
import { nav } from './pl/nav'
import { oft } from './pl/oft'
import { partner } from './pl/partner'
import { partnerkarte } from './pl/partnerkarte'
import { pg } from './pl/pg'
import { planer } from './pl/planer'
import { profil } from './pl/profil'
import { push } from './pl/push'
import { raum } from './pl/raum'
import { reg } from './pl/reg'
import { rf } from './pl/rf'
import { rfo } from './pl/rfo'
import { rk } from './pl/rk'
import { rm } from './pl/rm'
import { rolle } from './pl/rolle'
import { rs } from './pl/rs'
import { sk } from './pl/sk'
import { sz } from './pl/sz'
import { tf } from './pl/tf'
import { tfb } from './pl/tfb'
import { tfo } from './pl/tfo'
import { ui } from './pl/ui'
import { vp } from './pl/vp'
import { wa } from './pl/wa'
import { zeit } from './pl/zeit'

export const pl: Uebersetzung = {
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
