import { envConfig } from '../environment'
import { request } from '../http/httpClient'

const bitlyApi = request(envConfig.BITLY_URL)

export const Bitly = {
  /** Shortens a URL. After a failure, the URL is returned unchanged. */
  async shorten(longUrl: string): Promise<string> {
    const path = `shorten?access_token=${envConfig.BITLY_TOKEN}&longUrl=${encodeURIComponent(longUrl)}`
    const { data: body } = await bitlyApi.get<{ data?: { url?: string } }>(path)
    return body?.data?.url || longUrl
  },
}
