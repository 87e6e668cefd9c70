import { LegalScreen } from './LegalScreen'
import { usePrivacyTexts } from './privacyPolicy'
import { privacyPolicy } from './privacyPolicy.en'

const numbers = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI']

const subheadings = {
  information: { a0: 'A.', b0: 'B.' },
  customerRights: { l10: '', l20: '', l30: '', l40: '', l50: '', l60: '' },
  notification: { l10: '1.', l20: '2.' },
}

export default function PrivacyPolicyScreen() {
  const t = usePrivacyTexts()
  return (
    <LegalScreen
      t={t}
      group="privacyPolicy"
      texts={privacyPolicy.privacyPolicy}
      numberSection={index => `${numbers[index]}.`}
      subheadings={subheadings}
      prose={[
        'information.b8',
        'personalInfo',
        'sharing',
        'membership',
        'personalDataPeriod',
        'customerRights',
        'language',
        'notification',
      ]}
    />
  )
}
