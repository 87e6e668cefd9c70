/** The props and events of Expo's native views, which their native code declares with `Prop(…)` and `Events(…)`. */
const views: Record<string, { props: string; events: string }> = {
  // See ImageModule.swift in expo-image.
  ExpoImage: {
    props: `source placeholder contentFit placeholderContentFit contentPosition transition blurRadius tintColor priority
      cachePolicy accessible accessibilityLabel recyclingKey autoplay`,
    events: 'onLoadStart onProgress onError onLoad onDisplay',
  },
  // See VideoModule.swift in expo-video.
  ExpoVideo: {
    props: 'player nativeControls contentFit contentPosition fullscreenOptions',
    events: 'onPictureInPictureStart onPictureInPictureStop onFullscreenEnter onFullscreenExit onFirstFrameRender',
  },
}

const namesIn = (text: string) => text.split(/\s+/).filter(Boolean)

/** Returns a view's props and events in the format that React Native's renderer expects. */
export function viewConfigOf(view: string) {
  const { props, events } = views[view] ?? { props: '', events: '' }
  const validAttributes = Object.fromEntries(namesIn(`${props} ${events}`).map(name => [name, true]))
  const directEventTypes = Object.fromEntries(
    namesIn(events).map(event => [event.replace(/^on/, 'top'), { registrationName: event }]),
  )
  return { validAttributes, directEventTypes }
}
