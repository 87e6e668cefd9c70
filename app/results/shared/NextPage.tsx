import { View } from 'react-native'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'

/**
 * The spinner below a list that has more pages. It only turns while a page loads, because a turning spinner makes
 * browsers redraw the page at every frame.
 */
export const NextPage = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? <CustomActivityIndicator /> : <View style={{ height: 100 }} />
