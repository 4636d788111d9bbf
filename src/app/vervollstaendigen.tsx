export { Vervollstaendigen as default } from '@/auth/vervollstaendigen/Vervollstaendigen'
