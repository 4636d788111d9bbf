import type { Uebersetzung } from './de'
import { anon } from './fr/anon'
import { app } from './fr/app'
import { arolle } from './fr/arolle'
import { bf } from './fr/bf'
import { cl } from './fr/cl'
import { f } from './fr/f'
import { g } from './fr/g'
import { ges } from './fr/ges'
import { gruppe } from './fr/gruppe'
import { ii } from './fr/ii'
import { intim } from './fr/intim'
import { k } from './fr/k'
import { ka } from './fr/ka'
import { kat } from './fr/kat'
import { konto } from './fr/konto'
import { land } from './fr/land'
import { launch } from './fr/launch'
import { lf } from './fr/lf'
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
import { rf } from './fr/rf'
import { rfo } from './fr/rfo'
import { rk } from './fr/rk'
import { rm } from './fr/rm'
import { rs } from './fr/rs'
import { sz } from './fr/sz'
import { tf } from './fr/tf'
import { tfo } from './fr/tfo'
import { vp } from './fr/vp'
import { zeit } from './fr/zeit'

export const fr: Uebersetzung = {
  anon,
  app,
  arolle,
  bf,
  cl,
  f,
  g,
  ges,
  gruppe,
  ii,
  intim,
  k,
  ka,
  kat,
  konto,
  land,
  launch,
  lf,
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
  rf,
  rfo,
  rk,
  rm,
  rs,
  sz,
  tf,
  tfo,
  vp,
  zeit,
}
