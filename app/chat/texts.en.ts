export const chatTexts = {
  talkToUs: {
    hello: 'Hello',
    askAbout: 'What do you want to ask about %{topic}?',
    askGreet: 'How can we help you today?',
    moreInfo: 'Need more information?',
    chatBtn: 'Chat with our CS',
    chatHistory: 'Chat History',
    ask: 'Ask a Question',
    faq: 'F.A.Q',
    report: 'Report an Issue',
    topicAsk: 'Please choose a topic you want to ask about',
    topicIssue: 'Please choose a topic to start talking with our customer service!',
    tab1: 'Talk to Us',
    tab2: 'Notifications (%{count})',
  },
  notification: {
    noNotif: 'No Notification',
    ago: {
      seconds: 'a few seconds ago',
      minutes: { one: 'a minute ago', other: '%{count} minutes ago' },
      hours: { one: 'an hour ago', other: '%{count} hours ago' },
      days: { one: 'a day ago', other: '%{count} days ago' },
      months: { one: 'a month ago', other: '%{count} months ago' },
      years: { one: 'a year ago', other: '%{count} years ago' },
    },
  },
  call: {
    staff: 'Call the staff',
    voice: 'Voice',
    video: 'Video',
    from: '%{kind} Call from %{name}',
    with: '%{kind} Call with %{name}',
    unknown: 'Unknown',
    failed: 'Call Failed',
    incoming: 'Incoming voice call...',
    calling: 'Calling...',
    noName: 'No name',
    isMuted: '%{name} is muted',
    accept: 'Accept',
    decline: 'Decline',
    end: 'End',
    mute: 'Mute',
    speaker: 'Speaker',
    bluetooth: 'Bluetooth',
    selectDevice: 'Select audio device',
  },
  audioDevices: {
    EARPIECE: 'Phone',
    SPEAKERPHONE: 'Speaker',
    WIRED_HEADSET: 'Headset',
    BLUETOOTH: 'Bluetooth',
  },
  chat: {
    title: 'Chat',
    media: 'Chat Media',
    send: 'Send',
    sendPhoto: 'Send a photo',
    copied: 'Copied!',
    submit: 'Submit',
    photo: 'Photo',
    placeholder: 'Your message',
    alert: {
      failedOpen: 'Failed to open chat',
      ratingBetween: 'Please give us a rating of 1 - 5 stars.',
      wentWrong: 'Something went wrong, please try again later.\nIf the problem persists, please log in again.',
    },
    addPhoto: {
      label: 'Select Image File To Send',
      takePhoto: 'Take Photo',
      chooseGallery: 'Choose from Gallery',
      unreadable: 'This photo cannot be read. Please choose another one.',
    },
    completed: 'This chat has been completed.\nPlease choose a new topic to start another chat.',
    completed2:
      'This chat has been completed. Please choose another topic in the previous screen to start another chat.',
    chooseTopic: 'Choose Topic',
    status: {
      title: 'To serve you better,\nplease mark your chat status now',
      waiting: 'I am still waiting for an answer',
      notHappy: 'I am not happy with the resolution',
      resolved: 'My issue has been resolved',
    },
    rating: 'From 1 – 5 (5 being excellent)\nHow would you rate our customer service officer?',
  },
} as const

declare module '@/core/texts/translation' {
  interface TextTables {
    chat: typeof chatTexts
  }
}
