import { AppState, NativeModules, Platform } from 'react-native'

jest.unmock('expo-notifications')

const resolveTo =
  <Value>(value: Value) =>
  () =>
    Promise.resolve(value)

/** Fake native modules that Android and iOS have in common. */
const natives = {
  // Only apps that run inside Expo Go have this module.
  ExpoGo: null,
  ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1', applicationId: 'id.rumora.app' },
  // The phone is on mobile data, where neither Android nor iOS reveals the IP address.
  ExpoNetwork: {
    getIpAddressAsync: resolveTo('0.0.0.0'),
    getNetworkStateAsync: resolveTo({ type: 'CELLULAR', isConnected: true, isInternetReachable: true }),
  },
  // Resolves to null, because phones never reveal whether the user has rated the app.
  ExpoStoreReview: { isAvailableAsync: resolveTo(true), requestReview: jest.fn(resolveTo(null)) },
  ExpoNotificationPresenter: {
    getPresentedNotificationsAsync: resolveTo([]),
    dismissNotificationAsync: resolveTo(null),
  },
  ExpoNotificationScheduler: {
    scheduleNotificationAsync: resolveTo('id'),
  },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, clearLastNotificationResponse: () => null },
  ExpoNotificationsHandlerModule: { handleNotificationAsync: resolveTo(null) },
  ExpoBackgroundNotificationTasksModule: { registerTaskAsync: jest.fn<Promise<null>, [name: string]>(resolveTo(null)) },
  ExpoTaskManager: {
    EVENT_NAME: 'TaskManager.executeTask',
    notifyTaskFinishedAsync: jest.fn<Promise<void>, []>(resolveTo(undefined)),
  },
  ExpoNotificationCategoriesModule: { setNotificationCategoryAsync: resolveTo(null) },
  ExpoNotificationChannelManager: {},
}

const unread = { unread_message_count: 3 }

/** The data of a push message from the support chat on Android. */
const chatData = { dataString: null, sendbird: JSON.stringify(unread), message: 'halo' }

const phones = {
  ios: {
    version: '18.5',
    hardware: { model: 'iPhone 13', hardwareId: 'iPhone14,5' },
    natives: {
      ...natives,
      ExpoDevice: { modelName: 'iPhone 13', modelId: 'iPhone14,5' },
      ExpoApplication: {
        ...natives.ExpoApplication,
        getIosIdForVendorAsync: resolveTo('68753A44-4D6F-1226-9C60-0050E4C00067'),
      },
    },
    /** The trigger of a support chat notification that arrives in the foreground. */
    chatPush: {
      type: 'push',
      payload: { aps: { alert: { title: 'sari', body: 'halo' }, badge: 3 }, sendbird: unread },
    },
    /** What the background task receives for a support chat message that has no visible notification. */
    background: {
      chatPush: {
        data: { sendbird: unread, message: 'halo' },
        notification: null,
        aps: { 'content-available': 1 },
      },
      /** On iOS, a press opens the app and does not run the background task. */
      press: undefined,
    },
    /** The `url` in the event of a message from a page in a web view. */
    senderOf: (page: string) => page,
    /** The argument of `onShouldStartLoadWithRequest` for a link. */
    linkTo: (url: string) => ({ url, isTopFrame: true }),
  },
  android: {
    version: 34,
    hardware: { model: 'SM-A546E', hardwareId: 'a54x' },
    natives: {
      ...natives,
      ExpoDevice: { modelName: 'SM-A546E', designName: 'a54x' },
      ExpoApplication: { ...natives.ExpoApplication, androidId: 'dd96dec43fb81c97' },
      ExpoNotificationChannelGroupManager: {},
      ExpoNotificationChannelManager: { setNotificationChannelAsync: resolveTo(null) },
    },
    chatPush: { type: 'push', remoteMessage: { data: chatData } },
    background: {
      chatPush: { data: chatData, notification: null, messageId: '0:17', priority: 1, ttl: 2419200 },
      press: {
        actionIdentifier: 'decline',
        notification: {
          date: 0,
          request: {
            identifier: 'call-1',
            content: { dataString: '{"call":"{\\"callId\\":\\"call-1\\"}"}' },
            trigger: { channelId: 'call' },
          },
        },
      },
    },
    senderOf: (page: string) => new URL(page).origin,
    linkTo: (url: string) => ({ url, lockIdentifier: 1 }),
  },
}

/** The phone that the current test run simulates. Import it before any module that uses a native package. */
export const phone = phones[Platform.OS as keyof typeof phones]

interface NativeModule {
  emit: (event: string, value: unknown) => void
}

interface ExpoCore {
  NativeModule: new () => NativeModule
  requireNativeModule: (name: string) => unknown
  requireOptionalNativeModule: (name: string) => unknown
}

const core = jest.requireMock<ExpoCore>('expo-modules-core')
const { requireNativeModule, requireOptionalNativeModule } = core

const modules = Object.fromEntries(
  Object.entries(phone.natives).map(([name, functions]) => [
    name,
    functions && Object.assign(new core.NativeModule(), { __expo_module_name__: name }, functions),
  ]),
)
core.requireNativeModule = name => (name in modules ? modules[name] : requireNativeModule(name))
core.requireOptionalNativeModule = name => (name in modules ? modules[name] : requireOptionalNativeModule(name))
Object.defineProperties(NativeModules, { RNCWebViewModule: { value: {} } })
Object.defineProperties(Platform, { Version: { value: phone.version } })

/** Delivers a notification to the app in the foreground. */
export const notify = (trigger: object) =>
  modules.ExpoNotificationsEmitter?.emit('onDidReceiveNotification', {
    date: 0,
    request: { identifier: 'id', content: { title: null, body: null, data: null }, trigger },
  })

/** Runs the app's background task with the given data and waits until it has finished. */
export const wakeUp = (data: object, appState: 'active' | 'background' = 'background') =>
  new Promise<void>(resolve => {
    AppState.currentState = appState
    const taskName = natives.ExpoBackgroundNotificationTasksModule.registerTaskAsync.mock.lastCall?.[0]
    natives.ExpoTaskManager.notifyTaskFinishedAsync.mockImplementationOnce(() => Promise.resolve(resolve()))
    const executionInfo = { eventId: 'event-1', taskName, ...(Platform.OS === 'ios' && { appState }) }
    modules.ExpoTaskManager?.emit(natives.ExpoTaskManager.EVENT_NAME, { data, error: null, executionInfo })
  })
