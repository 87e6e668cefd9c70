import { View } from 'react-native'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'

/**
 * The spinner below a list that has more pages. It is only shown while a page is loading, because its animation makes
 * browsers redraw the whole screen.
 */
export const NextPage = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? <CustomActivityIndicator /> : <View style={{ height: 100 }} />
