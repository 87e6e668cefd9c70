import type { PlainTextKey } from '@/core/texts/i18n'
import fitnessCenterSelected from '@/images/icon/building-filter/fitnesscenter-selected.svg'
import fitnessCenter from '@/images/icon/building-filter/fitnesscenter.svg'
import joggingTrackSelected from '@/images/icon/building-filter/joggingtrack-selected.svg'
import joggingTrack from '@/images/icon/building-filter/joggingtrack.svg'
import mallAccessSelected from '@/images/icon/building-filter/mallaccess-selected.svg'
import mallAccess from '@/images/icon/building-filter/mallaccess.svg'
import playgroundSelected from '@/images/icon/building-filter/playground-selected.svg'
import playground from '@/images/icon/building-filter/playground.svg'
import swimmingPoolSelected from '@/images/icon/building-filter/swimmingpool-selected.svg'
import swimmingPool from '@/images/icon/building-filter/swimmingpool.svg'
import bathtubSelected from '@/images/icon/unit-filter/bathtub-selected.svg'
import bathtub from '@/images/icon/unit-filter/bathtub.svg'
import microwaveSelected from '@/images/icon/unit-filter/microwave-selected.svg'
import microwave from '@/images/icon/unit-filter/microwave.svg'
import sofaBedSelected from '@/images/icon/unit-filter/sofabed-selected.svg'
import sofaBed from '@/images/icon/unit-filter/sofabed.svg'
import washMachineSelected from '@/images/icon/unit-filter/washmachine-selected.svg'
import washMachine from '@/images/icon/unit-filter/washmachine.svg'
import waterHeaterSelected from '@/images/icon/unit-filter/waterheater-selected.svg'
import waterHeater from '@/images/icon/unit-filter/waterheater.svg'

export interface FacilityChoice {
  label: PlainTextKey
  /** The id or code of the facility in the backend. */
  value: string
  picture: number
  selectedPicture: number
}

export const buildingFacilityOptions: FacilityChoice[] = [
  {
    label: 'facilities.playground',
    value: '56c29a3c8f8c6f865c513a82',
    picture: playground,
    selectedPicture: playgroundSelected,
  },
  {
    label: 'facilities.swimmingPool',
    value: '5853b075d20b1747a4e8a35f',
    picture: swimmingPool,
    selectedPicture: swimmingPoolSelected,
  },
  {
    label: 'facilities.fitnessCenter',
    value: '542e66811d309deb0800001f',
    picture: fitnessCenter,
    selectedPicture: fitnessCenterSelected,
  },
  {
    label: 'facilities.joggingTrack',
    value: '5846397f9053d333f03bb121',
    picture: joggingTrack,
    selectedPicture: joggingTrackSelected,
  },
  {
    label: 'facilities.mallAccess',
    value: '5909add02bb5054cc7fa79d9',
    picture: mallAccess,
    selectedPicture: mallAccessSelected,
  },
]

export const unitFacilityOptions: FacilityChoice[] = [
  { label: 'facilities.microwave', value: 'MICROWAVE', picture: microwave, selectedPicture: microwaveSelected },
  {
    label: 'facilities.washMachine',
    value: 'WASHING_MACHINE',
    picture: washMachine,
    selectedPicture: washMachineSelected,
  },
  {
    label: 'facilities.waterHeater',
    value: 'WATER_HEATER',
    picture: waterHeater,
    selectedPicture: waterHeaterSelected,
  },
  { label: 'facilities.sofaBed', value: 'SOFA_BED_SINGLE', picture: sofaBed, selectedPicture: sofaBedSelected },
  { label: 'facilities.oven', value: 'OVEN', picture: microwave, selectedPicture: microwaveSelected },
  { label: 'facilities.bathtub', value: 'BATHTUB', picture: bathtub, selectedPicture: bathtubSelected },
]
