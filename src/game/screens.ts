/**
 * Every scene and dialog that is opened by name, in one list. The launcher, the map's dialog queue, the map editor
 * and the live reload only know screens by these names.
 */
import { BuyBoosterDialog } from './dialogs/boosters/buy_booster_dialog';
import { GetAdvertisingIngameBoosterDialog } from './dialogs/boosters/get_advertising_ingame_booster_dialog';
import { CollectionDialog } from './dialogs/collection/collection_dialog';
import { GetCollectionRewardDialog } from './dialogs/collection/get_collection_reward_dialog';
import { LevelFactDialog } from './dialogs/collection/level_fact_dialog';
import { LevelSouvenirDialog } from './dialogs/collection/level_souvenir_dialog';
import { EpisodeFinishedDialog } from './dialogs/episode/episode_finished_dialog';
import { EpisodesFinishedDialog } from './dialogs/episode/episodes_finished_dialog';
import { StarsRewardDialog } from './dialogs/episode/stars_reward_dialog';
import { TakePhotoDialog } from './dialogs/episode/take_photo_dialog';
import { EventEpisodeFinishedDialog } from './dialogs/events/event_episode_finished_dialog';
import { EventNotificationDialog } from './dialogs/events/event_notification_dialog';
import { RegattaEventDialog } from './dialogs/events/regatta_event_dialog';
import { TheaterEventDialog } from './dialogs/events/theater_event_dialog';
import { AskFriendsDialog } from './dialogs/friends/ask_friends_dialog';
import { FriendsBonusDialog } from './dialogs/friends/friends_bonus_dialog';
import { InboxDialog } from './dialogs/friends/inbox_dialog';
import { OvertakenByLevelDialog } from './dialogs/friends/overtaken_by_level_dialog';
import { OvertakenByPointsDialog } from './dialogs/friends/overtaken_by_points_dialog';
import { LevelFailedDialog } from './dialogs/level/level_failed_dialog';
import { LevelSuccessDialog } from './dialogs/level/level_success_dialog';
import { MovesEndedDialog } from './dialogs/level/moves_ended_dialog';
import { QuitLevelDialog } from './dialogs/level/quit_level_dialog';
import { DailyRewardDialog } from './dialogs/rewards/daily_reward_dialog';
import { FirstPurchaseGiftDialog } from './dialogs/rewards/first_purchase_gift_dialog';
import { GetStarsRewardDialog } from './dialogs/rewards/get_stars_reward_dialog';
import { ProgressiveRewardDialog } from './dialogs/rewards/progressive/progressive_reward_dialog';
import { RewardDialog } from './dialogs/rewards/reward_dialog';
import { RewardForAdsDialog } from './dialogs/rewards/reward_for_ads_dialog';
import { RewardForReturnDialog } from './dialogs/rewards/reward_for_return_dialog';
import { GachaDialog } from './dialogs/rewards/wheel/gacha_dialog';
import { SettingsDialog } from './dialogs/settings/settings_dialog';
import { MoreLivesDialog } from './dialogs/shop/more_lives_dialog';
import { NewbieOfferDialog } from './dialogs/shop/newbie_offer_dialog';
import { NoAdsDialog } from './dialogs/shop/no_ads_dialog';
import { NotEnoughMoneyDialog } from './dialogs/shop/not_enough_money_dialog';
import { PaymentValidationErrorDialog } from './dialogs/shop/payment_validation_error_dialog';
import { PiggyBankDialog } from './dialogs/shop/piggy_bank_dialog';
import { BlackFridaySaleDialog } from './dialogs/shop/sales/black_friday_sale_dialog';
import { NewYearSaleDialog } from './dialogs/shop/sales/new_year_sale_dialog';
import { OkFridaySaleDialog } from './dialogs/shop/sales/ok_friday_sale_dialog';
import { OkGameFridayDialog } from './dialogs/shop/sales/ok_game_friday_dialog';
import { VkFridaySaleDialog } from './dialogs/shop/sales/vk_friday_sale_dialog';
import { ShopDialog } from './dialogs/shop/shop_dialog/shop_dialog';
import { ShopOfflineDialog } from './dialogs/shop/shop_offline_dialog';
import { StartLevelDialog } from './dialogs/start_level/start_level_dialog';
import { ErrorDialog } from './dialogs/system/error_dialog';
import { InternetRequiredDialog } from './dialogs/system/internet_required_dialog';
import { MaintenanceDialog } from './dialogs/system/maintenance_dialog';
import { OfflineDialog } from './dialogs/system/offline_dialog';
import { QuitGameDialog } from './dialogs/system/quit_game_dialog';
import { RateDialog } from './dialogs/system/rate_dialog';
import { ReportFailedDialog } from './dialogs/system/report_failed_dialog';
import { EpisodeScene } from './episode_scene/episode_scene';
import { LevelsLayer } from './episode_scene/levels_layer/levels_layer';
import type { MapEntryOptions } from './episode_scene/map_entry_options';
import type { LevelSceneArgs } from './match3_level/level_scene_args';
import { Match3Scene } from './match3_level/match3_scene';
import type { EpisodeId } from './models/ids';
import { type DialogName, dialogs, layers, scenes } from './platform/registry';

export const dialogClasses = {
  AskFriendsDialog,
  BlackFridaySaleDialog,
  BuyBoosterDialog,
  CollectionDialog,
  DailyRewardDialog,
  EpisodeFinishedDialog,
  EpisodesFinishedDialog,
  ErrorDialog,
  EventEpisodeFinishedDialog,
  EventNotificationDialog,
  FirstPurchaseGiftDialog,
  FriendsBonusDialog,
  GachaDialog,
  GetAdvertisingIngameBoosterDialog,
  GetCollectionRewardDialog,
  GetStarsRewardDialog,
  InboxDialog,
  InternetRequiredDialog,
  LevelFactDialog,
  LevelFailedDialog,
  LevelSouvenirDialog,
  LevelSuccessDialog,
  MaintenanceDialog,
  MoreLivesDialog,
  MovesEndedDialog,
  NewYearSaleDialog,
  NewbieOfferDialog,
  NoAdsDialog,
  NotEnoughMoneyDialog,
  OfflineDialog,
  OkFridaySaleDialog,
  OkGameFridayDialog,
  OvertakenByLevelDialog,
  OvertakenByPointsDialog,
  PaymentValidationErrorDialog,
  PiggyBankDialog,
  ProgressiveRewardDialog,
  QuitGameDialog,
  QuitLevelDialog,
  RateDialog,
  RegattaEventDialog,
  ReportFailedDialog,
  RewardDialog,
  RewardForAdsDialog,
  RewardForReturnDialog,
  SettingsDialog,
  ShopDialog,
  ShopOfflineDialog,
  StarsRewardDialog,
  StartLevelDialog,
  TakePhotoDialog,
  TheaterEventDialog,
  VkFridaySaleDialog,
};

/** Dialogs of the developer tools, which register themselves when they are loaded. */
export interface DeveloperDialogs {
  LocationEditorDialog: [episode: EpisodeId];
  ParticleTestDialog: [];
}

/** Layers that the map editor replaces by its own. */
export const layerClasses = { LevelsLayer };

/** The options of each scene. */
export interface SceneOptions {
  EpisodeScene: MapEntryOptions;
  Match3Scene: LevelSceneArgs;
  EpisodeEditorScene: { readonly episode: EpisodeId };
}

export function registerScreens(): void {
  scenes.register('EpisodeScene', EpisodeScene);
  scenes.register('Match3Scene', Match3Scene);
  layers.register('LevelsLayer', LevelsLayer);
  for (const [name, dialog] of Object.entries(dialogClasses)) dialogs.register(name as DialogName, dialog);
}

/** Fetched from here, they share this file of a finished game; otherwise it would be split in two. */
export const openDeveloperTools = async (): Promise<void> =>
  (await import('./developer')).openDeveloperTools();
