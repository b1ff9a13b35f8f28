/**
 * The English texts, the reference for every other language: the same groups, keys and placeholders. A line
 * break is part of a text; screens never wrap. `%{name}` is filled in by the screen that shows the text.
 */
export const en = {
  common: {
    yes: 'Yes!',
    no: 'No!',
    continue: 'Continue',
    buy: 'Buy',
    shop: 'Shop',
    invite: 'Invite',
    max_lives: 'MAX.',
    loading: 'Loading...',
    assets_loading: 'Downloading images from the Internet...',
    exit: 'Quit',
    no_rewarded_video: 'No videos available',
    hard_level: 'Hard level!',
    collect: 'Collect',
    maintenance: {
      title: 'Server Maintenance',
      text: "We're updating the game right now!<br/>It will take few minutes.",
    },
    title: 'Tidewend - Play and travel!',
    share: 'Share',
    share_with_friends: 'Share with Friends',
    price: '%{prefix}%{price}%{postfix}',
    cancel: 'Cancel',
    bonus: 'Bonus!',
    money: {
      zero: 'You have no coins.',
      one: 'You have %{count} coin.',
      few: 'You have %{count} coins.',
      many: 'You have %{count} coins.',
      other: 'You have %{count} coins.',
    },
    coins: {
      zero: '0 coins',
      one: '%{count} coin',
      few: '%{count} coins',
      many: '%{count} coins',
      other: '%{count} coins',
    },
  },
  timer: {
    days: '%{count}d ',
    hours: '%{count}h ',
    minutes: '%{count}m ',
    full_days: {
      zero: '%{count} days',
      one: '%{count} day',
      few: '%{count} days',
      many: '%{count} days',
      other: '%{count} days',
    },
    full_hours: {
      zero: '%{count} hours',
      one: '%{count} hour',
      few: '%{count} hours',
      many: '%{count} hours',
      other: '%{count} hours',
    },
    full_minutes: {
      zero: '%{count} min',
      one: '%{count} min',
      few: '%{count} min',
      many: '%{count} min',
      other: '%{count} min',
    },
  },
  preloader: {
    loading: 'Loading...',
    text: {
      soft: "A new game version is available!\nI wonder what's in it!",
      hard: 'To keep playing, you need to\ninstall the latest version.',
      policy:
        "I fully and freely agree with the <br/><a href='%{termsUrl}'>Terms of Service</a> and <a href='%{privacyUrl}'>Privacy Policy.</a><br/>I am 16+ (or holding parental responsibility).",
    },
    update: 'Update',
    skip: 'Later',
    agree: 'I agree',
  },
  error_dialog: {
    title: 'Error',
    text: 'Something went wrong.\n The game needs\nto be reloaded.',
    reload: 'Reload*',
    note: '*We are sorry about that and will try to fix everything.',
  },
  offline_dialog: {
    common: {
      title: 'Oops! Something went wrong...',
      text: "We couldn't send some data to the server.\nThere may be a problem\nwith the connection to the internet.\nThe game has to be reloaded.\n",
    },
    downloader: {
      title: 'Download error',
      text: 'Download failed\ndue to problems with the Internet.\nPlease try again.\n',
    },
    reload: 'Reload',
  },
  internet_required_dialog: {
    title: 'An Internet connection is required',
    text: 'Connect to the Internet\nin order to download new images',
    button: 'Try again',
  },
  rate_dialog: {
    question: 'How would you rate this game?',
    text: 'Click the star\nthat corresponds to your rating',
    message_us: {
      text: 'If we could improve the game \n in any way - please let us know!',
      button: 'Message Us',
    },
    rate_us: {
      text: 'Please rate the game \n in the Play Store to let other \n people know about the game!',
      button: 'Go to Play Store',
    },
  },
  settings_dialog: {
    menu: 'Menu',
    info: 'Information',
    mail: 'Mail',
    quit_level: 'Quit Level',
    quit_game: 'Quit Game',
    support_service: 'Support',
    privacy_policy: 'Privacy policy',
    terms_and_conditions: 'Terms and conditions',
    shop: 'Shop',
    connect: 'Connect',
    invite: 'Invite',
  },
  match3: { your_reward: 'Your reward:' },
  more_lives: { watch_video: 'Watch' },
  quit_game: { title: 'Quit?', text: 'Are you sure?', text_vertical: 'Are you sure?' },
  shop_offline: {
    title: 'An Internet connection is required',
    text: 'The Shop requires\nan active Internet connection.\nPlease enable WiFi or\n mobile data and\n try again.',
    try_again: 'Try Again',
  },
  payment_validation_error_dialog: {
    text: 'Payment processing failed\ndue to an unexpected issue.\nPlease contact our support team.',
  },
};
