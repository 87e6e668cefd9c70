export const rumoraPoint = {
  rumoraPoint: {
    whatIs: {
      label: 'What is Rumora Rewards?',
      label2: 'What is Rumora Reward Point?',
      desc1:
        'Rumora Rewards is the loyalty program of %{website}. Every daily booking earns you points, which we call Rumora Points.',
      desc2:
        'You can exchange your points for a discount on your next booking at %{website}. Points are only earned on daily bookings and cannot be exchanged for cash.',
    },
    howToUse: {
      label: 'How to Use Rumora Point',
      label2: 'How to Use Rumora Reward Point',
      desc1: 'Choose a property, set your dates and send your booking.',
      desc2:
        'When your booking is accepted or waiting for approval, fill in the guest details and continue to payment.',
      desc3:
        'On the payment page, press Use Rumora Point and choose how many points you want to use. The total is reduced right away.',
    },
    howToGet: {
      label: 'How to Get Rumora Rewards?',
      desc1:
        'Book a daily stay and pay for it. The points are added to your account; monthly and yearly bookings do not earn points.',
      desc2: 'Points expire 365 days after you earned them. You can see the expiry dates in your point history.',
    },
    use: {
      label: 'How to Exchange / Use Rumora Rewards?',
      desc1: 'Points are exchanged in bundles of 200, so you need at least 200 points to get a discount.',
      andSoOn: 'and so on',
    },
    tnc: {
      desc1:
        'Each person may collect points with one %{website} account only. Points and bookings obtained through multiple accounts, false bookings or other abuse may be cancelled.',
      desc2:
        '%{companyName} may change or end the Rumora Rewards program. Points already collected do not give a right to payment or compensation.',
    },
    faq: 'Rumora Rewards FAQ',
    history: 'Rumora Point History',
    history2: 'Rumora Point History',
    expires: 'Exp. %{date}',
    sources: { REWARD: 'REWARD', BOOKING: 'BOOKING' },
  },
} as const

declare module '@/core/texts/translation' {
  interface TextTables {
    rumoraPoint: typeof rumoraPoint
  }
}
