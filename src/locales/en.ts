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
  match3: {
    play: 'Play',
    level: 'Level %{level}',
    bonus_level: 'Bonus',
    goals: 'Goals',
    boosts: 'Boosters',
    score: 'Score',
    moves_left: 'Moves',
    completed: 'Level Complete!',
    skip_animations: 'Tap to continue',
    reward: 'Reward',
    your_reward: 'Your reward:',
    scores: { current: 'Score:', best: 'Your best score:' },
    goal_reached: 'Level complete!',
    goal_text: 'Collect the elements:',
    reward_collected: 'Reward already\ncollected!',
    highscores: 'High Scores',
  },
  quit_level: { title: 'Quit?', text: 'Are you sure?', text_vertical: 'Are you sure?' },
  level_failed: {
    title: 'Level Failed!',
    text: "Let's play one more time!",
    unlimited_lives: 'You have unlimited lives!',
    replay: 'Replay!',
  },
  moves_ended: {
    title: 'You were close!',
    note: 'You can still win!',
    buy_moves: '+5 Moves',
    advertising: '+2 Moves',
    ask_friends: 'Ask For Moves',
    request_text: "Thank you for helping me! Here's a free life for you. Let's travel together!",
  },
  more_lives: {
    title: 'Restore Lives',
    instant_refill: 'Instant refill',
    unlimited_lives: 'Unlimited\nfor 12 hours',
    free_lives: 'Free lives',
    watch_video: 'Watch',
    ask_friends: 'Ask',
  },
  start_level_dialog: { reset_timer: 'Reset the timer!' },
  not_enough_money: {
    title: 'Not enough coins!',
    text: "You're out of coins!\nGo to the shop\nto get more",
    button: 'Go to Shop',
  },
  get_advertising_ingame_booster_dialog: {
    description: 'Use the booster \nright now!',
    button: 'Activate',
  },
  booster_gift: {
    text: {
      crossed_arrows: 'Here is 1 Crossed Lightning\nas a gift!',
      hammer: 'Here is 1 Hammer\nas a gift!',
      crystal: 'Here is 1 Rainbow Star\nas a gift!',
      balloon: 'Here is 1 Bomb\nas a gift!',
    },
  },
  /** By step and iteration; a response is shown for a moment once the player has done what was asked. */
  tutorial: {
    match3_basic: {
      0: { text: 'Swap elements\nto make 3 in a row.' },
      1: { text: 'Make combinations\n of three elements\n to complete the level.' },
      2: { text: 'Awesome! Continue\n making combinations!' },
    },
    match3_arrows: {
      0: { text: "Now let's combine\n 4 elements to make\n a Horizontal Lightning.", response: 'Excellent!' },
      1: {
        text: 'Make a combination\n with the lightning to break\nthe elements with flowers.',
        response: 'Awesome!',
      },
      2: { text: 'Continue\nmaking combinations\nto complete\nthe rest of the task.' },
    },
    match3_crossed_arrows: {
      0: {
        text: 'Make a T-shaped\ncombination of 5 elements\nto create a Crossed Lightning.',
        response: 'Excellent!',
      },
      1: {
        text: 'Make a combination\n with the lightning to break\nthe elements with flowers.',
        response: 'Awesome!',
      },
      2: { text: 'Continue\nmaking combinations\nto complete\nthe rest of the task.' },
    },
    match3_balloon: {
      0: { text: 'Make an L-shaped\ncombination of 5 elements\nto create a Bomb.' },
      1: { text: 'Make a combination\nwith the bomb\nto detonate it!' },
      2: { text: 'Continue\nmaking combinations\nto complete\nthe rest of the task.' },
    },
    match3_crystal: {
      0: { text: 'Make a combination\nof 5 elements in a row\nto create a Rainbow Crystal.' },
      1: { text: 'Swap the Rainbow Crystal\nwith the red element\nto break all elements\nof this color.' },
      2: { text: "You're doing great!\nKeep up the good work!" },
    },
    match3_boost_hammer: {
      0: { text: 'Hooray! The "Hammer"\nbooster is now available!\nUse it!' },
      1: { text: 'Hit this element to break it!' },
      2: { text: 'The "Hammer" is unlimited\non this level!\nGive it another go!' },
    },
    first_bonus_level: { 0: { text: 'Complete bonus levels\nto receive\nadditional rewards!' } },
    after_first_bonus_level: {
      0: { text: "Complete all Paris levels -\nthere's a surprise\nwaiting for you!" },
    },
  },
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
