import type { Uebersetzung } from './de'
import { af } from './en/af'
import { anon } from './en/anon'
import { app } from './en/app'
import { arolle } from './en/arolle'
import { bf } from './en/bf'
import { cl } from './en/cl'
import { code } from './en/code'
import { ea } from './en/ea'
import { ef } from './en/ef'
import { f } from './en/f'
import { g } from './en/g'
import { ges } from './en/ges'
import { gruppe } from './en/gruppe'
import { hy } from './en/hy'
import { ii } from './en/ii'
import { intim } from './en/intim'
import { k } from './en/k'
import { ka } from './en/ka'
import { kat } from './en/kat'
import { konto } from './en/konto'
import { land } from './en/land'
import { launch } from './en/launch'
import { lf } from './en/lf'
import { lm } from './en/lm'
import { login } from './en/login'
import { lust } from './en/lust'
import { nav } from './en/nav'
import { oft } from './en/oft'
import { partner } from './en/partner'
import { partnerkarte } from './en/partnerkarte'
import { pg } from './en/pg'
import { planer } from './en/planer'
import { profil } from './en/profil'
import { push } from './en/push'
import { raum } from './en/raum'
import { reg } from './en/reg'
import { rf } from './en/rf'
import { rfo } from './en/rfo'
import { rk } from './en/rk'
import { rm } from './en/rm'
import { rolle } from './en/rolle'
import { rs } from './en/rs'
import { sk } from './en/sk'
import { sz } from './en/sz'
import { tf } from './en/tf'
import { tfb } from './en/tfb'
import { tfo } from './en/tfo'
import { ui } from './en/ui'
import { vp } from './en/vp'
import { wa } from './en/wa'
import { zeit } from './en/zeit'

export const en: Uebersetzung = {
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
