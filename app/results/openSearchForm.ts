import { NavigationService } from '@/core/navigation'
import { firebase } from '@/platform/firebase'

/** The form comes back to the list with another search. */
export function openSearchForm() {
  if (NavigationService.push('searchModal')) firebase.analytics().logEvent('click_item', { name: 'search' })
}
