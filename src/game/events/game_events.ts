/**
 * The names of the engine events between the game's rules, services and screens.
 *
 * A game action's name is used to call `initiateEvent`, for the engine event raised when the action has
 * been applied, and as the `failure` of a refused one. All names are in one table, so that a misspelt name is a type
 * error.
 */
export const GameEvents = {
  // Game actions: initiated, decided by the rules, applied to the player, then raised under their own name.
  startLevel: 'start_level',
  winLevel: 'win_level',
  loseLevel: 'lose_level',
  buyStartupBooster: 'buy_startup_booster',
  buyIngameBooster: 'buy_ingame_booster',
  useBooster: 'use_booster',
  buyLives: 'buy_lives',
  buyMoves: 'buy_moves',
  buyAlarmClockMoves: 'buy_alarm_clock_moves',
  collectStarsReward: 'collect_stars_reward',
  toggleMusic: 'toggle_music',
  toggleSound: 'toggle_sound',
  changeLocale: 'change_locale',
  learnTutorial: 'learn_tutorial',
  collectFriendsBonus: 'collect_friends_bonus',
  showFriendsBonus: 'show_friends_bonus',
  spinGacha: 'spin_gacha',
  spinGachaForAdvertising: 'spin_gacha_for_advertising',
  advertisingSuccess: 'advertising_success',
  advertisingFailed: 'advertising_failed',
  getCollectionReward: 'get_collection_reward',
  bonusLevelRemoveTimelock: 'bonus_level_remove_timelock',
  timeLoaded: 'time_loaded',
  eventsDataLoaded: 'events_data_loaded',
  getDailyReward: 'get_daily_reward',
  rateGame: 'rate_game',
  newbiePackRejected: 'newbie_pack_rejected',
  gainAdvertisingStartupBooster: 'gain_advertising_startup_booster',
  piggyBankRejected: 'piggy_bank_rejected',
  updateProgressiveReward: 'update_progressive_reward',
  getProgressiveReward: 'get_progressive_reward',
  getRewardForAds: 'get_reward_for_ads',
  initiatePayment: 'initiate_payment',
  paymentSuccess: 'payment_success',

  // Why an action was refused. The last three are also raised, without data.
  notEnoughMoney: 'not_enough_money',
  notEnoughLives: 'not_enough_lives',
  gachaUnavailable: 'gacha_unavailable',
  progressiveRewardUpdateUnavailable: 'progressive_reward_update_unavailable',
  progressiveRewardUnavailable: 'progressive_reward_unavailable',
  bonusLevelUnavailable: 'bonus_level_unavailable',

  // What an applied action changed.
  levelStartFailed: 'level_start_failed',
  startupBoosterPurchased: 'startup_booster_purchased',
  ingameBoosterPurchased: 'ingame_booster_purchased',
  moneyUpdated: 'money_updated',
  boosterUsed: 'booster_used',
  livesUpdated: 'lives_updated',
  starsRewardCollected: 'stars_reward_collected',
  purchaseFailed: 'purchase_failed',
  friendsBonusCollected: 'friends_bonus_collected',
  gachaSpinFailed: 'gacha_spin_failed',

  // Raised by screens and services; the rules never see them.
  askMoves: 'ask_moves',
  askAlarmClockMoves: 'ask_alarm_clock_moves',
  advertisingCheck: 'advertising_check',
  levelFailed: 'level_failed',
  boosterEvent: 'booster_event',
  quitLevel: 'quit_level',
  inboxCountChanged: 'inbox_count_changed',
  connectionLost: 'connectionLost',
  levelReachedElsewhere: 'level_reached_elsewhere',
  firstPaymentMoneySuccess: 'firstPaymentMoneySuccess',
  paymentCancelled: 'payment_cancelled',
  paymentFailed: 'payment_failed',
  paymentValidationFailed: 'payment_validation_failed',
  requestSuccess: 'request_success',
  requestCancelled: 'request_cancelled',
  requestFailed: 'request_failed',
  productRequestSuccess: 'product_request_success',
  productRequestFailure: 'product_request_failure',

  // Layout changes, triggered on the application bus `CustomEvents`.
  fullScreenChanged: 'full_screen_changed',
  screenOrientationChanged: 'screen_orientation_changed',

  // Commands between the location editor's dialog and its scene.
  locationsEditorLoadTexture: 'locations_editor_load_texture',
  locationsEditorSetEpisode: 'locations_editor_set_episode',
  locationsEditorLoadMarkup: 'locations_editor_load_markup',
  locationsEditorSaveMarkup: 'locations_editor_save_markup',
  locationsEditorResetMarkup: 'locations_editor_reset_markup',
} as const;
