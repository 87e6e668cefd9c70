import type { Spec as AsyncStorageSpec } from '@react-native-async-storage/async-storage/lib/typescript/NativeAsyncStorageModule'
import type * as Application from 'expo-application'
import type * as Clipboard from 'expo-clipboard'
import type Constants from 'expo-constants'
import type * as Crypto from 'expo-crypto'
import type * as Font from 'expo-font'
import type { ImageNativeModule } from 'expo-image'
import type * as ImagePicker from 'expo-image-picker'
import type { Locale } from 'expo-localization'
import type * as Location from 'expo-location'
import type * as Network from 'expo-network'
import type { BackgroundNotificationTasksModule } from 'expo-notifications/build/BackgroundNotificationTasksModule.types'
import type { NotificationCategoriesModule } from 'expo-notifications/build/NotificationCategoriesModule.types'
import type { NotificationPermissionsModule } from 'expo-notifications/build/NotificationPermissionsModule.types'
import type { NotificationPresenterModule } from 'expo-notifications/build/NotificationPresenterModule.types'
import type { NotificationSchedulerModule } from 'expo-notifications/build/NotificationScheduler.types'
import type { NotificationsEmitterModule } from 'expo-notifications/build/NotificationsEmitterModule.types'
import type { NotificationsHandlerModule } from 'expo-notifications/build/NotificationsHandlerModule.types'
import type * as SplashScreen from 'expo-splash-screen'
import type * as StoreReview from 'expo-store-review'
import type * as TaskManager from 'expo-task-manager'
import type * as Tracking from 'expo-tracking-transparency'
import type { ExpoUpdatesModule } from 'expo-updates'
import type { VideoPlayer } from 'expo-video'
import type * as WebBrowser from 'expo-web-browser'
import type { ActionSheetIOS, Appearance, I18nManager, Linking, Vibration } from 'react-native'
import type { Metrics } from 'react-native-safe-area-context'
import type { initializeSslPinning } from 'react-native-ssl-public-key-pinning'
import type { Spec as WebViewSpec } from 'react-native-webview/lib/NativeRNCWebViewModule'

/** What the app uses of the native modules of Expo's packages. */
export type ExpoModules = {
  ExponentConstants: { manifest: string } & Native<
    typeof Constants,
    'executionEnvironment' | 'statusBarHeight' | 'getWebViewUserAgentAsync'
  >
  ExpoAsset: Functions<'downloadAsync'>
  ExpoFontLoader: Native<typeof Font, 'getLoadedFonts'> & Functions<'loadAsync'>
  ExpoImage: Native<ImageNativeModule, 'prefetch' | 'clearMemoryCache' | 'clearDiskCache'> & { Image: object }
  ExpoVideo: {
    VideoPlayer: new () => Pick<
      VideoPlayer,
      'muted' | 'playing' | 'play' | 'pause' | 'replace' | 'replaceAsync' | 'seekBy' | 'release' | 'addListener'
    >
  }
  ExpoLocalization: {
    getLocales: () => Pick<Locale, 'languageTag' | 'languageCode' | 'regionCode' | 'textDirection'>[]
  }
  ExpoNetwork: Native<typeof Network, 'getIpAddressAsync'> & {
    getNetworkStateAsync: () => Promise<Plain<Required<Network.NetworkState>>>
  }
  ExpoSecureStore: Functions<'getValueWithKeyAsync' | 'setValueWithKeyAsync'>
  ExpoCrypto: Native<typeof Crypto, 'randomUUID'> & Functions<'getRandomValues'>
  ExpoSplashScreen: Native<typeof SplashScreen, 'preventAutoHideAsync' | 'hide'>
  ExpoUpdates: Native<
    ExpoUpdatesModule,
    'isEnabled' | 'isEmbeddedLaunch' | 'runtimeVersion' | 'checkAutomatically' | 'localAssets' | 'checkForUpdateAsync'
  >
  ExpoWebBrowser: Native<typeof WebBrowser, 'openAuthSessionAsync' | 'openBrowserAsync'> & Functions<'dismissBrowser'>
  ExpoClipboard: Native<typeof Clipboard, 'setStringAsync'>
  ExpoStoreReview: Native<typeof StoreReview, 'isAvailableAsync' | 'requestReview'>
  ExpoTrackingTransparency: { requestPermissionsAsync: Plain<typeof Tracking.requestTrackingPermissionsAsync> }
  ExpoLocation: Native<
    typeof Location,
    'requestForegroundPermissionsAsync' | 'getLastKnownPositionAsync' | 'getCurrentPositionAsync'
  >
  ExponentImagePicker: Native<
    typeof ImagePicker,
    'requestCameraPermissionsAsync' | 'launchCameraAsync' | 'launchImageLibraryAsync'
  >
  ExpoImageManipulator: object
  ExpoNotificationPermissionsModule: Native<NotificationPermissionsModule, 'requestPermissionsAsync'>
  ExpoNotificationPresenter: Native<
    NotificationPresenterModule,
    'getPresentedNotificationsAsync' | 'dismissNotificationAsync'
  >
  ExpoNotificationScheduler: Native<NotificationSchedulerModule, 'scheduleNotificationAsync'>
  ExpoNotificationsEmitter: Native<
    NotificationsEmitterModule,
    'getLastNotificationResponse' | 'clearLastNotificationResponse'
  >
  ExpoNotificationsHandlerModule: Native<NotificationsHandlerModule, 'handleNotificationAsync'>
  ExpoNotificationCategoriesModule: Native<NotificationCategoriesModule, 'setNotificationCategoryAsync'>
  ExpoBackgroundNotificationTasksModule: Native<BackgroundNotificationTasksModule, 'registerTaskAsync'>
  ExpoTaskManager: Native<typeof TaskManager, 'isAvailableAsync'> &
    Functions<'notifyTaskFinishedAsync'> & { EVENT_NAME: string }
  ExpoApplication: Pick<
    typeof Application,
    'nativeApplicationVersion' | 'nativeBuildVersion' | 'applicationId' | 'applicationName'
  >
}

/** What the app uses of the native modules of React Native and of packages outside Expo, on both systems. */
export interface SharedModules {
  RNCAsyncStorage: Functions<Exclude<keyof AsyncStorageSpec, 'multiMerge' | 'getConstants'>>
  NativeMicrotasksCxx: Functions<'queueMicrotask'>
  NativeIdleCallbacksCxx: Functions<'requestIdleCallback' | 'cancelIdleCallback'>
  NativePerformanceCxx: Functions<'now' | 'timeOrigin'>
  NativeReactNativeFeatureFlagsCxx: object
  AppState: WithEvents & Functions<'getConstants' | 'getCurrentAppState'>
  Appearance: WithEvents & Pick<typeof Appearance, 'getColorScheme' | 'setColorScheme'>
  I18nManager: Pick<typeof I18nManager, 'getConstants'>
  KeyboardObserver: WithEvents
  ImageLoader: Functions<'getSize' | 'prefetchImage' | 'queryCache' | 'abortRequest'>
  Vibration: Pick<typeof Vibration, 'vibrate' | 'cancel'> & Functions<'vibrateByPattern'>
  RNCSafeAreaContext: { getConstants: () => { initialWindowMetrics: Metrics } }
  RNSModule: object
  RNCWebViewModule: Pick<WebViewSpec, 'shouldStartLoadWithLockIdentifier'>
  RNMapsAirModule: object
  SslPublicKeyPinning: WithEvents & { initialize: typeof initializeSslPinning }
  ExceptionsManager: Functions<'reportException' | 'dismissRedbox'>
}

/** What the app uses of the native modules that differ between the systems. */
export interface OwnModules {
  ios: {
    SettingsManager: Functions<'setValues'>
    StatusBarManager: WithEvents & Functions<'setStyle' | 'setHidden' | 'getHeight'>
    LinkingManager: LinkingModule
    AlertManager: Functions<'alertWithArgs'>
    AccessibilityManager: Functions<
      | 'getCurrentReduceMotionState'
      | 'getCurrentBoldTextState'
      | 'getCurrentVoiceOverState'
      | 'getCurrentGrayscaleState'
      | 'getCurrentInvertColorsState'
      | 'getCurrentReduceTransparencyState'
      | 'getCurrentPrefersCrossFadeTransitionsState'
    >
    ActionSheetManager: Pick<typeof ActionSheetIOS, 'showShareActionSheetWithOptions'>
  }
  android: {
    StatusBarManager: Functions<'setStyle' | 'setHidden'>
    IntentAndroid: LinkingModule
    DialogManagerAndroid: Functions<'showAlert'>
    DeviceEventManager: Functions<'invokeDefaultBackPressHandler'>
    ShareModule: Functions<'share'>
    PermissionsAndroid: Functions<
      'checkPermission' | 'requestPermission' | 'requestMultiplePermissions' | 'shouldShowRequestPermissionRationale'
    >
    SoundManager: Functions<'playTouchSound'>
    HeadlessJsTaskSupport: Functions<'notifyTaskFinished' | 'notifyTaskRetry'>
    AccessibilityInfo: WithEvents &
      Functions<
        | 'isReduceMotionEnabled'
        | 'isTouchExplorationEnabled'
        | 'isAccessibilityServiceEnabled'
        | 'isInvertColorsEnabled'
        | 'isGrayscaleEnabled'
        | 'isHighTextContrastEnabled'
        | 'announceForAccessibility'
        | 'setAccessibilityFocus'
      >
  }
}

type WithEvents = Functions<'addListener' | 'removeListeners'>
export type LinkingModule = WithEvents &
  Pick<typeof Linking, 'getInitialURL' | 'canOpenURL' | 'openURL' | 'openSettings'>

/** The functions of a native module whose types are not published. */
export type Functions<Name extends string> = Record<Name, (...values: never[]) => unknown>

/** What a native module has in common with the package that calls it. */
type Native<Package, Name extends keyof Package> = { [Key in Name]-?: Plain<Package[Key]> }

/** Native modules send plain strings, which their packages declare as enums. */
type Plain<Value> = Value extends string
  ? `${Value}`
  : Value extends (...values: infer Values) => infer Result
    ? (...values: Values) => Plain<Result>
    : Value extends Promise<infer Result>
      ? Promise<Plain<Result>>
      : { [Key in keyof Value]: Plain<Value[Key]> }
