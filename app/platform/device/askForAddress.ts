import { envConfig } from '@/core/environment'
import { request } from '@/core/httpClient'

const services = request(envConfig.SERVICES_URL)

/** A browser does not know its own address, nor does a phone on mobile data; the services see it. */
export async function askForAddress(): Promise<string | undefined> {
  const { data: body } = await services.get<{ address?: string }>('network/address')
  return body?.address
}
