import type { Uebersetzung } from './de'
import { anon } from './nl/anon'
import { app } from './nl/app'
import { arolle } from './nl/arolle'
import { bf } from './nl/bf'
import { cl } from './nl/cl'
import { f } from './nl/f'
import { g } from './nl/g'
import { ges } from './nl/ges'
import { gruppe } from './nl/gruppe'
import { ii } from './nl/ii'
import { intim } from './nl/intim'
import { k } from './nl/k'
import { ka } from './nl/ka'
import { kat } from './nl/kat'
import { konto } from './nl/konto'
import { land } from './nl/land'
import { launch } from './nl/launch'
import { lf } from './nl/lf'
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
import { rf } from './nl/rf'
import { rfo } from './nl/rfo'
import { rk } from './nl/rk'
import { rm } from './nl/rm'
import { rs } from './nl/rs'
import { sz } from './nl/sz'
import { tf } from './nl/tf'
import { tfo } from './nl/tfo'
import { vp } from './nl/vp'
import { zeit } from './nl/zeit'

export const nl: Uebersetzung = {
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
