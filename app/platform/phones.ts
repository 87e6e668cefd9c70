import { AppState, NativeModules, Platform } from 'react-native'

jest.unmock('expo-notifications')

/** A function that always resolves to this value. */
const give =
  <Value>(value: Value) =>
  () =>
    Promise.resolve(value)

/** What the native side of a package hands to its JavaScript, as both systems have it. */
const natives = {
  // Only apps that run inside Expo Go have this module.
  ExpoGo: null,
  ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1', applicationId: 'id.rumora.app' },
  // As on mobile data, where both systems know no address.
  ExpoNetwork: {
    getIpAddressAsync: give('0.0.0.0'),
    getNetworkStateAsync: give({ type: 'CELLULAR', isConnected: true, isInternetReachable: true }),
  },
  // The systems never tell whether the user has rated the app.
  ExpoStoreReview: { isAvailableAsync: give(true), requestReview: jest.fn(give(null)) },
  ExpoNotificationPresenter: {
    getPresentedNotificationsAsync: give([]),
    dismissNotificationAsync: give(null),
  },
  ExpoNotificationScheduler: {
    scheduleNotificationAsync: give('id'),
  },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, clearLastNotificationResponse: () => null },
  ExpoNotificationsHandlerModule: { handleNotificationAsync: give(null) },
  ExpoBackgroundNotificationTasksModule: { registerTaskAsync: jest.fn<Promise<null>, [name: string]>(give(null)) },
  ExpoTaskManager: {
    EVENT_NAME: 'TaskManager.executeTask',
    notifyTaskFinishedAsync: jest.fn<Promise<void>, []>(give(undefined)),
  },
  ExpoNotificationCategoriesModule: { setNotificationCategoryAsync: give(null) },
  ExpoNotificationChannelManager: {},
}

const unread = { unread_message_count: 3 }

/** What a push message of the support chat carries on Android. */
const chatData = { dataString: null, sendbird: JSON.stringify(unread), message: 'halo' }

const phones = {
  ios: {
    version: '18.5',
    madeAs: { model: 'iPhone 13', hardwareId: 'iPhone14,5' },
    natives: {
      ...natives,
      ExpoDevice: { modelName: 'iPhone 13', modelId: 'iPhone14,5' },
      ExpoApplication: {
        ...natives.ExpoApplication,
        getIosIdForVendorAsync: give('68753A44-4D6F-1226-9C60-0050E4C00067'),
      },
    },
    /** A message of the support chat that comes while the app is in front. */
    chatPush: {
      type: 'push',
      payload: { aps: { alert: { title: 'sari', body: 'halo' }, badge: 3 }, sendbird: unread },
    },
    /** What the background task receives for such a message without a text to show. */
    background: {
      chatPush: {
        data: { sendbird: unread, message: 'halo' },
        notification: null,
        aps: { 'content-available': 1 },
      },
      /** A press opens the app itself instead of running the task. */
      press: undefined,
    },
    /** The sender that a web view reports for a posted message. */
    senderOf: (page: string) => page,
    /** The request with which a web view asks whether to follow a link. */
    linkTo: (url: string) => ({ url, isTopFrame: true }),
  },
  android: {
    version: 34,
    madeAs: { model: 'SM-A546E', hardwareId: 'a54x' },
    natives: {
      ...natives,
      ExpoDevice: { modelName: 'SM-A546E', designName: 'a54x' },
      ExpoApplication: { ...natives.ExpoApplication, androidId: 'dd96dec43fb81c97' },
      ExpoNotificationChannelGroupManager: {},
      ExpoNotificationChannelManager: { setNotificationChannelAsync: give(null) },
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

/** The phone that the present test runs on. A test imports it before anything that speaks to a native package. */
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
  Object.entries(phone.natives).map(([name, members]) => [
    name,
    members && Object.assign(new core.NativeModule(), { __expo_module_name__: name }, members),
  ]),
)
core.requireNativeModule = name => (name in modules ? modules[name] : requireNativeModule(name))
core.requireOptionalNativeModule = name => (name in modules ? modules[name] : requireOptionalNativeModule(name))
Object.defineProperties(NativeModules, { RNCWebViewModule: { value: {} } })
Object.defineProperties(Platform, { Version: { value: phone.version } })

/** Lets the system hand over a notification while the app is in front. */
export const notify = (trigger: object) =>
  modules.ExpoNotificationsEmitter?.emit('onDidReceiveNotification', {
    date: 0,
    request: { identifier: 'id', content: { title: null, body: null, data: null }, trigger },
  })

/** Runs the app's background task with this data, until the app reports that it is done. */
export const wakeUp = (data: object, appState: 'active' | 'background' = 'background') =>
  new Promise<void>(resolve => {
    AppState.currentState = appState
    const taskName = natives.ExpoBackgroundNotificationTasksModule.registerTaskAsync.mock.lastCall?.[0]
    natives.ExpoTaskManager.notifyTaskFinishedAsync.mockImplementationOnce(() => Promise.resolve(resolve()))
    const executionInfo = { eventId: 'event-1', taskName, ...(Platform.OS === 'ios' && { appState }) }
    modules.ExpoTaskManager?.emit(natives.ExpoTaskManager.EVENT_NAME, { data, error: null, executionInfo })
  })
