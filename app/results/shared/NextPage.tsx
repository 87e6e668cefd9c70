import { View } from 'react-native'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'

/**
 * The spinner below a list that has more pages. It is only shown while a page is loading, because browsers redraw the
 * whole page for every frame of a spinner.
 */
export const NextPage = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? <CustomActivityIndicator /> : <View style={{ height: 100 }} />
