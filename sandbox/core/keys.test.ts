import environment from '../../environment.json'
import { buildWorld, collection } from './collection'
import { checkKey } from './keys'
import { endSessions, startSession } from './sessions'

const { API_KEY, GOLANG_API_KEY, RUMORA_GUEST } = environment
const ayu = { _id: '000000000000000000000001', genId: 'ayu' }

collection('users', () => [ayu])
buildWorld()
const { key } = startSession('ayu')

test.each([
  ['app', { key: API_KEY }, {}],
  ['app', { key }, { fault: 'wrong' }],
  ['user', { key }, { user: ayu }],
  ['user', {}, { fault: 'wrong' }],
  ['userOrApp', { key }, { user: ayu }],
  ['userOrApp', { key: API_KEY }, {}],
  ['userOrApp', { key: RUMORA_GUEST.KEY }, { fault: 'wrong' }],
  ['userOrGuest', { key: RUMORA_GUEST.KEY }, {}],
  ['second', { key: GOLANG_API_KEY }, {}],
  ['second', { key: GOLANG_API_KEY, rumora_key: key }, { user: ayu }],
  ['second', { key: API_KEY, rumora_key: key }, { fault: 'wrong' }],
] as const)('a call that needs a key of %s has %j', (wanted, fields, outcome) => {
  expect(checkKey(wanted, fields)).toEqual(outcome)
})

test('An expired key stays expired after a reset', () => {
  endSessions('ayu')
  expect(checkKey('user', { key })).toEqual({ fault: 'expired' })
  buildWorld()
  expect(checkKey('user', { key })).toEqual({ fault: 'expired' })
  expect(checkKey('user', { key: startSession('ayu').key })).toEqual({ user: ayu })
})
