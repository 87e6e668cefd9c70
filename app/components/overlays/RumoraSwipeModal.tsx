import { Fragment, useEffect, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Layout } from '../looks/StyleConstants'
import { RumoraText } from '../RumoraText'
import type { ModalBoxProps } from './ModalBox'
import { createOverlay } from './overlay'
import { Sheet } from './Sheet'

/** The settings that `show` expects for each named sheet. Each feature adds its own sheets. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface SheetContents {}

type SheetName = keyof SheetContents
type DataOf<Content> = Content extends { data: infer Data } ? Data : unknown

/**
 * The props of the content of a named sheet: all settings from `show`, the fields of its `data`, and a function that
 * closes the sheet.
 */
export type ContentProps<ContentName extends SheetName> = Required<SheetContents[ContentName]> &
  DataOf<SheetContents[ContentName]> & { closeModal: () => void }

/** The components for the named sheets of a feature, such as `Sheets<'CouponDetail'>`. */
export type Sheets<Names extends SheetName = SheetName> = {
  [ContentName in Names]?: ComponentType<ContentProps<ContentName>>
}

type BoxSettings = Pick<
  ModalBoxProps,
  'position' | 'backdropOpacity' | 'backdropPressToClose' | 'swipeToClose' | 'swipeArea' | 'style' | 'aria-label'
>

interface SheetSettings extends BoxSettings {
  title?: string
  /** Shows a close button next to the title. */
  useNewCustomHeader?: boolean
  customHeader?: (title: string) => ReactNode
  onClose?: () => void
}

type NamedConfig = { [ContentName in SheetName]: { name: ContentName } & SheetContents[ContentName] }[SheetName]
type SwipeModalConfig = SheetSettings & ({ content: ReactNode } | NamedConfig)

/** `SwipeModalConfig` without the types of the named sheets. */
interface AnyConfig extends SheetSettings {
  content?: ReactNode
  name?: SheetName
  data?: object
  onSuccess?: (...result: unknown[]) => void
}

const overlay = createOverlay<AnyConfig>()

/**
 * A sheet that can be opened from anywhere: `RumoraSwipeModal.show({ name: 'CouponDetail', data })` opens a named
 * sheet, and `RumoraSwipeModal.show({ content })` opens a sheet with the given content.
 */
export function RumoraSwipeModal({ contents }: { contents: Sheets }) {
  const shown = overlay.useShown()
  if (!shown) return null

  const { id, isOpen, config, close } = shown
  const { title, useNewCustomHeader, customHeader, content, name } = config
  const header = title && !useNewCustomHeader ? (customHeader?.(title) ?? <PlainTitle title={title} />) : undefined
  return (
    <Sheet {...config} header={header} isOpen={isOpen} onClose={() => close()}>
      <Fragment key={id}>
        {content ?? (name && <NamedContent content={contents[name]} config={config} close={close} />)}
      </Fragment>
    </Sheet>
  )
}

RumoraSwipeModal.show = (config: SwipeModalConfig) => overlay.show(config as AnyConfig)
RumoraSwipeModal.hide = overlay.hide

interface NamedContentProps {
  content: Sheets[SheetName]
  config: AnyConfig
  close: (report?: () => void) => void
}

function NamedContent({ content, config, close }: NamedContentProps) {
  const { name, data, onSuccess } = config

  useEffect(() => {
    if (__DEV__ && !content)
      console.warn(`The sheet "${name}" has no content yet: add it to the sheets.ts of its feature.`)
  }, [content, name])

  const Content = content as ComponentType<object> | undefined
  const callbacks = {
    closeModal: () => close(),
    onSuccess: (result?: unknown) => close(() => (result ? onSuccess?.(result) : onSuccess?.())),
  }
  return Content && <Content {...config} {...data} {...callbacks} />
}

function PlainTitle({ title }: { title: string }) {
  return (
    <View style={styles.title}>
      <RumoraText role="heading" size={18} bold numberOfLines={1}>
        {title}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  title: {
    alignItems: 'center',
    height: 45,
    paddingTop: 7,
    paddingHorizontal: Layout.baseMargin,
    borderBottomWidth: 1,
    borderColor: Colors.lightGray,
  },
})
