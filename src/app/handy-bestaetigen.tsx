export { HandyBestaetigen as default } from '@/auth/telefon/HandyBestaetigen'
