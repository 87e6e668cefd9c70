import { Divider } from '@/components/Divider'
import { Colors } from '@/components/looks/StyleConstants'
import type { ScreenProps } from '@/core/navigation'
import { useAppSelector } from '@/core/state/redux'
import { getAccommodationData } from '@/property/selectors'
import { HotelFrame } from '@/property/shared/HotelFrame'
import { OwnPage, type PropertyPageProps } from '@/property/shared/OwnPage'
import { Fees, Policies } from '@/stays/shared/hotel/Terms'

import { Room } from '../rooms/Room'
import { About } from './About'
import { Description } from './Description'
import { Detail } from './Detail'
import { Maps } from './Maps'
import { PropFacilities } from './PropFacilities'

/** The page of a partner hotel. */
export default function ExpediaAccommodationDetailScreen({ route }: ScreenProps<'expediaAccommodationDetailScreen'>) {
  return <OwnPage route={route} Page={HotelPage} />
}

function HotelPage(page: PropertyPageProps) {
  const { data } = useAppSelector(getAccommodationData)
  const isReserving = useAppSelector(state => state.offerReducer.isLoading)
  const item = page.params?.accommodationDataFromList
  const name = item?.name || data?.name

  return (
    <HotelFrame
      {...page}
      isBusy={isReserving}
      sections={[
        <Detail key="detail" name={name} isLoading={!data} />,
        ...(data
          ? [
              <PropFacilities key="propFacilities" allFacilities={data.otherFacilities} />,
              <Maps key="maps" location={data.location} name={data.name} address={data.address} />,
              <Room key="room" hotelId={item?.id ?? data.id} routeKey={page.routeKey} />,
              <About key="about" {...data} />,
              <Description
                key="description"
                description={data.description}
                // `checkinInstruction` comes in the app's language, so it is passed on as the Indonesian text, too.
                details={{ ...data, checkinInstruction_id: data.checkinInstruction }}
              />,
              data.fee && (
                <>
                  <Divider size="tiny" color={Colors.lightGray} />
                  <Fees fee={data.fee} />
                </>
              ),
              data.policies && <Policies key="policies" policies={data.policies} />,
            ]
          : []),
      ]}
    />
  )
}
