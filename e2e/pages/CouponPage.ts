import { AppPage } from './AppPage'

export class CouponPage extends AppPage {
  readonly code = this.control('coupon-code')
  readonly applyButton = this.control('apply-coupon')

  useButton(code: string) {
    return this.control(`use-coupon-${code}`)
  }

  terms(code: string) {
    return this.control(`coupon-terms-${code}`)
  }
}
