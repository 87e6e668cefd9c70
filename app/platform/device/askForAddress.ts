import { envConfig } from '@/core/environment'
import { request } from '@/core/http/httpClient'

const services = request(envConfig.SERVICES_URL)

/** Asks a service for the device's address, which browsers and phones on mobile data cannot find out themselves. */
export async function askForAddress(): Promise<string | undefined> {
  const { data: body } = await services.get<{ address?: string }>('network/address')
  return body?.address
}
