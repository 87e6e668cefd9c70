export const forSaleTexts = {
  buySell: {
    shared: "Here's list of property in %{place} that I found. Check it out.",
    sellTypes: { 'Full Furnished': 'Full Furnished', 'Semi-Furnished': 'Semi-Furnished', Unfurnished: 'Unfurnished' },
    reqShowing: 'Request Showing',
    kprSimulation: 'KPR',
    buildingFacilities: 'Building Facilities',
    detailNav3: 'Furniture',
    detailNav5: 'Price',
    specification: {
      propSize: 'Property Size',
      orientation: 'Orientation',
      bedroom: 'Bedroom',
      bathroom: 'Bathroom',
      ownership: 'Ownership',
      electricalPower: 'Electrical Power',
      floorAmount: 'Floor Amount',
      landSize: 'Land Size',
      adsType: 'Ads Type',
      marketType: 'Market Type',
      certification: 'Sertification',
    },
    noFurniture: 'No furniture because this is unfurnished unit.',
    sold: 'Sold',
    hardCash: {
      title: 'Hard Cash',
      noInstallment: 'Cash payment without installment',
      totalPrice: 'Total Price',
    },
    kpr: {
      title: 'KPR Simulation',
      bankLabel: 'Bank',
      propertyPriceLabel: 'Property Price',
      downPaymentLabel: 'Down Payment',
      loanAmountTotalLabel: 'Total Loan Amount',
      interestLabel: 'Interest',
      tenorLabel: 'Tenor',
      calculateLabel: 'Calculate',
      installmentDetailLabel: 'Installment Detail',
      installmentPerMonthLabel: 'Monthly Installment',
      disclaimerKPR:
        '*This KPR calculator act as a credit simulation, the calculation in real world might be different',
      chooseBank: 'Choose Bank',
      chooseTenor: 'Choose Tenor',
      chooseInterest: 'Choose Interest Rate',
    },
    furniture: {
      title: 'List of Furnitures',
    },
    requestShowingUnit: {
      error: {
        fullname: 'Full name must be filled',
        phone: 'Phone number must be filled',
        email: 'Email must be filled',
      },
      success: 'You have submitted Request Showing Unit.',
      failed: 'Something went wrong when submiting the form.',
      btn: 'Submit Request Showing Unit',
    },
    offer: {
      detail: {
        label: {
          seeLess: 'See Less',
          seeMore: 'See More',
        },
      },
    },
  },
} as const
