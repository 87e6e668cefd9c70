import { buildWhenStale } from './build'

buildWhenStale()
void import('../sandbox/start')
