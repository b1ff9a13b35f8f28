/**
 * The English texts, the reference for every other language, which has the same groups, keys and placeholders: a gap,
 * a surplus key or a wrong shape doesn't compile. One file a language, however long, because it is read and translated
 * as a whole; the README beside it says how. A line break is part of a text, since screens never wrap. `%{name}` is
 * filled in by the screen that shows the text.
 */
import { anyone } from './anyone';
import { facts } from './facts/en';

/** The forms of a text that counts. English uses `zero`, `one` and `other`; Russian needs all five. */
export type Plural = Record<'zero' | 'one' | 'few' | 'many' | 'other', string>;

/**
 * Keep this literal free of `as const` or an annotation: `Texts` is inferred from it, so each
 * plain text widens to `string` and a translation may word it freely, while narrowed literals
 * would reject any other wording. The cast on `data.credit_packages.lives` widens further, letting
 * a language give one string or a full `Plural`, so its reader must handle both. In `inbox`, the
 * plural forms count the friends besides the one named: `zero` names a single sender, and a count
 * of 3 with `other` gives "%{name} and 3 other friends", four people in all.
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
    no_graphics:
      "This browser can't draw the game. Update it, switch on graphics acceleration in its settings, or try another browser.",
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
  quit_game: { title: 'Quit?', text: 'Are you sure?', text_vertical: 'Are you sure?' },
  shop_offline: {
    title: 'An Internet connection is required',
    text: 'The Shop requires\nan active Internet connection.\nPlease enable WiFi or\n mobile data and\n try again.',
    try_again: 'Try Again',
  },
  payment_validation_error_dialog: {
    text: 'Payment processing failed\ndue to an unexpected issue.\nPlease contact our support team.',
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
    first_bonus_level: {
      0: { text: 'Complete bonus levels\nto receive\nadditional rewards!' },
    },
    after_first_bonus_level: {
      0: { text: "Complete all Paris levels -\nthere's a surprise\nwaiting for you!" },
    },
  },
  booster_gift: {
    text: {
      crossed_arrows: 'Here is 1 Crossed Lightning\nas a gift!',
      hammer: 'Here is 1 Hammer\nas a gift!',
      crystal: 'Here is 1 Rainbow Star\nas a gift!',
      balloon: 'Here is 1 Bomb\nas a gift!',
    },
  },
  get_advertising_ingame_booster_dialog: { description: 'Use the booster \nright now!', button: 'Activate' },
  not_enough_money: {
    title: 'Not enough coins!',
    text: "You're out of coins!\nGo to the shop\nto get more",
    button: 'Go to Shop',
  },
  episode_finished: {
    title: 'Episode Complete!',
    text: 'It is time to take\na memorable picture!',
    photo: 'Take a Picture!',
  },
  episodes_finished: {
    text: 'New episodes are\ncoming very soon!\nJoin our group\nto follow the news!',
    button: 'Game Group',
  },
  level_fact: { title: 'Did You Know?', button: 'Interesting!' },
  level_souvenir: { title: 'Congratulations', text: 'Here, take this souvenir!', get: 'Collect' },
  stars_reward: {
    title: 'Reward For Stars',
    text: anyone('You have earned a reward\n for collecting %{stars} stars!'),
    left_stars: {
      zero: 'Earn %{count} more stars\nto get the next reward',
      one: 'Earn 1 more star\nto get the next reward',
      few: 'Earn %{count} more stars\nto get the next reward',
      many: 'Earn %{count} more stars\nto get the next reward',
      other: 'Earn %{count} more stars\nto get the next reward',
    },
    reward_collected: anyone("You have already earned all stars!\nIt's time to travel to another country!"),
    collect: 'Collect',
    close: 'Close',
  },
  take_photo: { button: 'Add To My Album' },
  event_dialog: {
    halloween: {
      title: 'Halloween',
      text: "Right now you can\nvisit a unique place -\n the Dracula's Castle!",
    },
    new_year: { title: 'New Year', text: 'Right now you can\nvisit a unique place -\n the Winter Forest!' },
    valentines_day: {
      title: "Valentine's Day",
      text: 'Right now you can\nvisit a unique place -\n the Castle in the Clouds!',
    },
    march_eight: {
      title: 'Spring has come!',
      text: 'Right now you can\nvisit a unique place -\n the Spring Park!',
    },
    rewards: 'Rewards:',
  },
  event_episode_finished: {
    title: 'Episode Complete',
    text: {
      halloween: anyone("Congratulations! You've completed\nthe Dracula's Castle and you receive:"),
      new_year: anyone("Congratulations! You've completed\nthe Winter Forest and you receive:"),
      valentines_day: anyone("Congratulations! You've completed\nthe Castle in the Clouds and you receive:"),
      march_eight: anyone("Congratulations! You've completed\nthe Spring Park and you receive:"),
    },
  },
  game_event_dialog: {
    no_internet: 'Internet connection\nis required to\njoin the event.',
    not_available: 'Reach level %{level}\nto unlock this event.',
    try_again: 'Try Again',
  },
  regatta_event_dialog: { title: 'Air Regatta', text: 'Complete the levels\nto get rewards!' },
  theater_event_dialog: {
    title: 'Theater',
    text: 'Complete 5 levels in a row\nto get reward!',
    button: 'Play',
  },
  get_stars_reward_dialog: { increase_reward: 'Increase reward by 20' },
  collection_dialog: {
    assemble_collection: 'Assemble a collection \nand win prizes!',
    collection_complete: 'Collection complete!',
  },
  shop: {
    ads_off: 'Turn Off Ads',
    tags: {
      tourist_pack: "Tourist's Pack",
      safe_travel: 'Safe travels!',
      super_set: 'Super set',
      travel_kit: 'Travel kit',
      mega_set: 'Mega set',
      all_inclusive: 'All-inclusive',
    },
    badges: { hit: 'HIT!', bargain: 'Bargain!', best: 'Best!' },
  },
  newbie_pack: { title: 'Special offer', discount: 'Save', last_chance: 'Last chance to buy!' },
  first_purchase_gift: {
    ribbon: 'Gift for the first purchase!',
    ribbon_ads_off: 'Any purchase turns off ads!',
    caption: 'First purchase!',
    no_more_ads: 'No more ads!',
  },
  rewards: {
    money: {
      zero: '0 coins',
      one: '%{count} coin',
      few: '%{count} coins',
      many: '%{count} coins',
      other: '%{count} coins',
    },
    unlimited_lives: 'Unlimited lives',
    ingame_booster: '"%{booster}" booster',
    startup_booster: '"%{booster}" booster',
  },
  gacha: {
    note: 'Visit daily and make one spin for free!',
    note_vertical: 'Visit daily and make\none spin for free!',
    win_level_note: 'You need to complete level %{level} to make the spin!',
    win_level_note_vertical: 'You need to complete level %{level}\nto make the spin!',
    advertising_note: 'Watch a short video and spin again for free',
    advertising_note_vertical: 'Watch a short video\nand spin again for free',
    button_spin: 'Spin',
  },
  reward_for_return: {
    title: 'Welcome back!',
    text: 'Stay with us!',
    button: 'Thanks!',
    day_1:
      "You haven't played the game for an entire day? Come back and get 6 hours of unlimited lives as a gift!",
    day_7:
      "We've been missing you all week! There's a present for you in the game - 6 hours of unlimited lives!",
    day_14:
      'Wanna get an awesome gift from Tidewend? Launch the game to get 6 hours of unlimited lives and some hammers!',
    day_28: 'Linnet and her kitty have got a great gift for you! Get back into the game to claim it!',
  },
  daily_reward_dialog: {
    title: 'Daily Bonus',
    play_every_day: 'Play every day and get rewards!',
    play_every_day_vertical: 'Play every day\nand get rewards!',
    select_and_open: 'Choose and open!',
    increase_reward: 'Increase reward by 20',
    hooray: 'Yay! A reward!',
    button: 'Collect',
  },
  black_friday_sale_dialog: { sale: 'save' },
  new_year_sale_dialog: { caption: 'Winter sale', sale: 'SUPER\nsale!' },
  no_ads_dialog: {
    caption: 'No ads',
    text: 'You can still watch an ad\nto get a reward!',
    text_vertical: 'You can still watch an ad\nto get a reward!',
  },
  piggy_bank_dialog: {
    caption_empty: 'Complete levels and save coins!',
    caption: 'Break the piggy bank\nto get coins!',
    last_chance: 'Last chance\nto break the piggy bank!',
    enlarge_capacity: 'Increase the piggy bank limit by {coin} %{amount}',
    watch: 'Watch',
    smash: 'Smash',
  },
  progressive_reward: {
    header_mobile: 'Send a letter to a dear\nfriend and get a reward!',
    header_vertical: 'Send a letter to a dear\nfriend and get a reward!',
    description_mobile: 'The reward is already on its way',
    description_vertical: 'The reward is already\n on its way',
    button_deliver: 'Deliver',
    header_get: 'Get your reward!',
  },
  /** Looked up by ids of the game's content. */
  data: {
    boosters: {
      ingame: {
        hammer: { name: 'Hammer', description: 'Destroys one element\non the board.' },
        balloon: { name: 'Bomb', description: 'Explodes and destroys\na 3x3 field around itself.' },
        crossed_arrows: {
          name: 'Crossed Lightning',
          description: 'Destroys one column\nand one row of elements.',
        },
        crystal: { name: 'Rainbow Star', description: 'Destroys all elements\nof a certain colour.' },
      },
      startup: {
        arrows: {
          name: 'Bomb and Arrow',
          description: 'Creates one Bomb\nand one Vertical Arrow\non the board\nat the start of a level.',
        },
        balloon: { name: 'Bombs', description: 'Creates two Bombs\non the board\nat the start of a level.' },
        crystal: {
          name: 'Rainbow Crystals',
          description: 'Creates two\nRainbow Crystals\non the board\nat the start of a level.',
        },
      },
    },
    credit_packages: {
      // Asked for with a count, for languages that bend the word.
      lives: '%{count} hours of unlimited lives in Tidewend game' as string | Plural,
      coins: '+%{amount} coins in Tidewend game',
      coins_boosters: '+%{amount} coins and in-game boosters in Tidewend game',
      coins_boosters_lives: '+%{amount} coins, in-game boosters, and lives in Tidewend game',
      ads_off: 'Turn of all unskippable ads in the game',
      piggy_bank: 'Piggy Bank',
    },
    locations: {
      1: 'Paris',
      2: 'Egypt',
      3: 'Rome',
      4: 'Athens',
      5: 'China',
      6: 'Japan',
      7: 'Niagara',
      8: 'New York',
      9: 'India',
      10: 'Las Vegas',
      11: 'Peru',
      12: 'Moscow',
      13: 'Amazon Jungle',
      14: 'London',
      15: 'Morocco',
      16: 'Rio de Janeiro',
      17: 'Sydney',
      18: 'Easter Island',
      19: 'The Alps',
      20: 'Caribbean',
      21: 'Istanbul',
      22: 'Stonehenge',
      23: 'Cuba',
      24: 'The Grand Canyon',
      25: 'Abu Dhabi',
      26: 'Venice',
      27: 'Maldives',
      28: 'Ireland',
      29: 'Spain',
      halloween: 'Halloween',
      new_year: 'New Year',
      valentines_day: "Valentine's Day",
      march_eight: 'Spring has come!',
      theater: 'Theater',
    },
    sales: {
      april_sale_2018: {
        name: 'Fresh sales',
        description: "We are having a sale!\nDon't miss the latest offer:\neverything is 50% off!\n",
      },
      may_sale_2018: {
        name: 'Summer is coming',
        description:
          'The summer heat is almost here\nbut Tidewend has a hot offer right now:\nget twice as much stuff for the same price!\n',
      },
      june_sale_2018: {
        name: 'Summer sale',
        description:
          "Summer is the best time of year!\nDon't miss the best summer offer:\neverything is 50% off!\n",
      },
      july_sale_2018: {
        name: 'Hot offers',
        description:
          'The hottest offer these warm summer days:\nget twice as much stuff for the same price!\n',
      },
      august_sale_2018: {
        name: 'Harvest Festival',
        description:
          "The end of summer is\nthe most abundant season.\nIt's time to harvest - everything is 50% off!\n",
      },
      september_sale_2018: {
        name: 'Price Crash',
        description:
          'Autumn is in full swing,\nprices are falling like leaves!\nHurry up and get twice as much stuff\nfor the same price!\n',
      },
      halloween_sale_2018: {
        name: 'Halloween',
        description: 'Halloween brings scary good prices:\neverything is 50% off!\n',
      },
      black_friday_sale: {
        name: 'Black Friday',
        description: "Don't miss a very good deal:\nyou get twice as much stuff\nfor the same price!\n",
      },
      christmas_sale_2018: {
        name: 'Happy Holidays!',
        description:
          'Merry winter holidays are in full swing!\nBuy everything at half-price,\ncomplete levels and play with friends!\n',
      },
      new_year_sale_2019: {
        name: 'Happy Holidays!',
        description:
          'With winter in full swing\nwe have a warm and comfy offer for you!\nGet twice as much stuff for the same price!\n',
      },
      february_sale_2019: {
        name: "St.Valentine's Day",
        description: 'The best offer for our favourite players!\nEverything is 50% off!\n',
      },
      march_sale_2019: {
        name: 'Beginning of Spring',
        description:
          "Spring is coming!\nLet's melt the snow with this hot offer:\nget twice as much stuff for the same price!\n",
      },
    },
  },
  ask_friends: {
    tabs: { game: 'In-game Friends' },
    select_all: 'Select all',
    send: 'Send',
    ask_live: { title: 'Ask Friends To Send You Lives' },
    invite: { title: 'Invite Friends' },
    send_live: { title: 'Send Lives To Your Friends' },
    search_placeholder: 'Search',
  },
  overtaken_by_points: {
    caption: 'Hooray!',
    title: anyone("You beat your friend's high score!"),
    support_friend: 'Support your friend',
    send: 'Send a Life',
    send_live_text: {
      bonus: anyone(
        "I've beaten your score on bonus level %{level} in %{episode}! Here's a life for you, try to beat my score!",
      ),
      event: anyone(
        "I beat your score on level %{level} episode %{episode}! Here's a life, see if you can do better than me!",
      ),
      normal: anyone(
        "I've beaten your score on level %{level}! Here's a life for you, try to beat my score!",
      ),
    },
  },
  overtaken_by_level: {
    caption: 'Hooray!',
    title: anyone('You completed more levels than your friend!'),
    support_friend: 'Support your friend',
    send: 'Send a life',
    level: 'Level %{level}',
    send_live_text: anyone(
      "I just beat level %{level} and now I'm ahead of you! Here's a life, try to catch up to me!",
    ),
  },
  friends_bonus: {
    title: 'Friends Bonus',
    status: {
      zero: '0 friends started playing',
      one: '%{count} friend started playing',
      few: '%{count} friends started playing',
      many: '%{count} friends started playing',
      other: '%{count} friends started playing',
    },
    text: 'The more of your friends start playing,\nthe more fun you will have!\nYou will get a reward for every 5 friends\nthat will start playing!',
    collect: 'Collect',
    invite: 'Invite',
    rewards: 'You have collected your reward:\n%{reward}',
  },
  inbox: {
    title: 'Inbox',
    invite_friends: 'Invite Friends',
    invite_more_friends: "Invite friends and they'll send you free lives!",
    empty: 'Your inbox is empty.',
    send: 'Send',
    accept: 'Accept',
    more: 'More',
    hide: 'Hide',
    help: 'Help',
    admin_message: 'Message from the developers:',
    request_text: {
      female: {
        ask_live: {
          zero: '%{name} asked you to send her a life',
          one: '%{name} and another friend asked you to send them a life',
          few: '%{name} and %{count} other friends asked you to send them a life',
          many: '%{name} and %{count} other friends asked you to send them a life',
          other: '%{name} and %{count} other friends asked to send them a life',
        },
        send_live: {
          zero: '%{name} sent you a life',
          one: '%{name} and another friend sent you a life',
          few: '%{name} and %{count} other friends sent you a life',
          many: '%{name} and %{count} other friends sent you a life',
          other: '%{name} and %{count} other friends sent you a life',
        },
        ask_ticket: {
          zero: '%{name} asked you to send her a ticket',
          one: '%{name} and another friend asked you to send them a ticket',
          few: '%{name} and %{count} friends asked you to send them a ticket',
          many: '%{name} and %{count} friends asked you to send them a ticket',
          other: '%{name} and %{count} friends asked you to send them a ticket',
        },
      },
      male: {
        ask_live: {
          zero: '%{name} asked you to send him a life',
          one: '%{name} and another friend asked you to send them a life',
          few: '%{name} and %{count} other friends asked you to send them a life',
          many: '%{name} and %{count} other friends asked you to send them a life',
          other: '%{name} and %{count} other friends asked to send them a life',
        },
        send_live: {
          zero: '%{name} sent you a life',
          one: '%{name} and another friend sent you a life',
          few: '%{name} and %{count} other friends sent you a life',
          many: '%{name} and %{count} other friends sent you a life',
          other: '%{name} and %{count} other friends sent you a life',
        },
        ask_ticket: {
          zero: '%{name} asked you to send him a ticket',
          one: '%{name} and another friend asked you to send them a ticket',
          few: '%{name} and %{count} friends asked you to send them a ticket',
          many: '%{name} and %{count} friends asked you to send them a ticket',
          other: '%{name} and %{count} friends asked you to send them a ticket',
        },
      },
    },
    friend_message: anyone({
      zero: '%{name} joined Tidewend!',
      one: '%{name} and another friend joined Tidewend!',
      few: '%{name} and %{count} other friends joined Tidewend!',
      many: '%{name} and %{count} other friends joined Tidewend!',
      other: '%{name} and %{count} other friends joined Tidewend!',
    }),
  },
  requests: {
    invite: {
      title: 'Invite friends',
      message: "Let's play Tidewend together! It's a match 3 game about traveling!",
    },
    ask_live: {
      title: 'Ask friends for help',
      message: "Could you please send me a life? I'm eager to continue my journey!",
    },
    send_live: { title: 'Help your friends', message: "Here's a free life for you! Let's travel together!" },
  },
  notifications: {
    reward_for_return: {
      1: {
        title: 'We miss you!',
        text: "You haven't played the game for a day! Come back and get 6 hours of unlimited lives as a gift!",
      },
      7: {
        title: 'We really miss you!',
        text: "You haven't been in the game for a week! There's a present for you - 6 hours of unlimited lives!",
      },
      14: {
        title: 'Something special for you',
        text: 'Wanna get an awesome gift from Tidewend? Launch the game to get 6 hours of unlimited lives and some hammers!',
      },
      28: {
        title: 'Play and travel right now!',
        text: 'Linnet and her kitty have got a great gift for you! Get back into the game to claim it!',
      },
    },
    lives_restored: {
      1: { title: 'Paris is Waiting!', text: "Your lives are full, it's time to travel! ❤️" },
      2: { title: 'Egypt is Waiting!', text: "Your lives are full, it's time to travel! ❤️" },
      other: { title: 'Are you ready?', text: "Your lives are full, it's time to travel! ❤️" },
    },
    collection: {
      title: 'Play & Travel!',
      text: 'Win all levels in the episode to collect souvenirs! Create your own collection!',
    },
    selfie: {
      title: "Let's take a photo!",
      text: 'Complete an episode to make a selfie at the last level! Take a photo in every country!',
    },
    facts: {
      title: 'Interesting...',
      text: 'At some levels you can find curious facts about current country. You might be surprised!',
    },
    bonus_levels: {
      title: 'Bonuses!',
      text: 'Complete bonus levels & claim rewards! Every episode has 6 optional levels which are hard to beat, but totally worth it!',
    },
    air_regatta: {
      title: 'Air Regatta!',
      text: 'The new game event has begun! Complete 12 levels and get special rewards. Hurry up, time is limited!',
    },
    theater: {
      title: 'Theater is waiting!',
      text: "Let's go to the show! Complete 5 levels and get a special reward!",
    },
  },
  fact: facts,
};

/** The form of every table: `export const fr: Texts = { … }`. */
export type Texts = typeof en;
