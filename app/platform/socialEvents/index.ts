import { report } from '../reports'

/** Reports events to the social network that shows our ads. Events must not contain personal data. */
export const socialEvents = {
  logEvent: (name: string, value?: number, parameters?: Record<string, string | number | undefined>) =>
    report('social', name, { ...parameters, value }),
}
