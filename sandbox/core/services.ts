interface Service {
  /** Where its paths begin. */
  base?: string
  /** How it says what is wrong with a call, when that is not the backends' way. */
  refuse?: (reason: string) => object
}

/** The services that the sandbox replaces, by the first segment of their addresses. */
export const services = {
  api: {},
  second: {},

  booking: {},
  captcha: {},
  chat: { refuse: error => ({ error }) },
  config: {},
  events: {},
  files: {},
  gateway: { base: 'v2/' },
  inbox: {},
  install: {},
  maps: {},
  network: {},
  pay: {},
  pictures: {},
  places: { base: 'v1/', refuse: message => ({ error: { message } }) },
  reviews: {},
  rtdb: {},
  rumora: {},
  s: {},
  shorten: { base: 'v3/' },
  signin: {},
  tokens: { refuse: message => ({ error_code: 'INVALID_REQUEST', message }) },
  updates: {},
  video: {},
} satisfies Record<string, Service>

export type ServiceName = keyof typeof services

const serviceCalled = (name: ServiceName): Service => services[name]

export const addressOf = (service: ServiceName) => `/${service}/${serviceCalled(service).base ?? ''}`

export const refusalOf = (service: ServiceName, reason: string) =>
  serviceCalled(service).refuse?.(reason) ?? { status: 'failed', reason }
