import { report } from '../reports'

/** Tells the social network, which brings guests by its ads, what became of them. Events carry no personal data. */
export const socialEvents = {
  logEvent: (name: string, value?: number, parameters?: Record<string, string | number | undefined>) =>
    report('social', name, { ...parameters, value }),
}
