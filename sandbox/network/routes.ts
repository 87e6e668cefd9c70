import { route } from '../core/route'

/** A browser learns its own address from the host that it calls. */
route('GET', 'network', 'address', {}, () => ({ address: '127.0.0.1' }))
