import * as random from '@/platform/random'

import { encryptUserIp } from './encryptUserIp'

test('an IP address is encrypted in the format of OpenSSL, with a new salt each time', async () => {
  jest.spyOn(random, 'randomBytes').mockReturnValueOnce(Uint8Array.from([1, 2, 3, 4, 5, 6, 7, 8]))
  expect(await encryptUserIp('192.168.1.7')).toBe('U2FsdGVkX18BAgMEBQYHCLP5/mhzmta4sSv7AztQKxc=')
  expect(await encryptUserIp('192.168.1.7')).not.toBe(await encryptUserIp('192.168.1.7'))
})
