import { envConfig } from '@/core/environment'
import { request } from '@/core/httpClient'
import { resultOf, type Envelope, type Result } from '@/core/result'

const services = request(envConfig.SERVICES_URL)

interface Credentials {
  email: string
  password: string
}

/** Lets the hosted sign-in check a password. Whoever knows it gets a fresh token, which the backend trusts. */
export const checkPassword = async (credentials: Credentials): Promise<Result<{ token: string }>> =>
  resultOf(await services.post<Envelope<{ token: string }>>('signin/password', credentials))
