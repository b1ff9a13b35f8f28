// Long texts for the dialogs, to see whether there is room for them in the languages that need most.
import { registerTable, type TextTable } from '../../../src/game/platform/i18n';

interface Words {
  yes: string;
  no: string;
  goOn: string;
  errorTitle: string;
  errorText: string;
  reload: string;
  note: string;
  offlineTitle: string;
  offlineText: string;
  maintenance: string;
  maintenanceText: string;
  internetTitle: string;
  internetText: string;
  again: string;
  question: string;
  hint: string;
  better: string;
  write: string;
  recommend: string;
  store: string;
  menu: string;
  info: string;
  quit: string;
  support: string;
  privacy: string;
  terms: string;
  quitTitle: string;
  sure: string;
  reward: string;
  watch: string;
  increase: string;
}

const words: Readonly<Record<string, Words>> = {
  fa: {
    yes: 'بله، حتماً!',
    no: 'نه، می‌مانم!',
    goOn: 'ادامه دادن سفر',
    errorTitle: 'خطای غیرمنتظره‌ای رخ داد',
    errorText: 'متأسفانه مشکلی پیش آمد.\nبازی باید دوباره\nبارگذاری شود.',
    reload: 'بارگذاری دوباره*',
    note: '*از بابت این مشکل عذرخواهی می‌کنیم و تلاش می‌کنیم همه چیز را درست کنیم.',
    offlineTitle: 'ای وای! مشکلی پیش آمد...',
    offlineText:
      'نتوانستیم بعضی از داده‌ها را به سرور بفرستیم.\nممکن است اتصال اینترنت شما\nمشکل داشته باشد.\nبازی باید دوباره بارگذاری شود.\n',
    maintenance: 'تعمیر و نگهداری سرور',
    maintenanceText: 'همین حالا در حال به‌روزرسانی بازی هستیم!<br/>فقط چند دقیقه طول می‌کشد.',
    internetTitle: 'اتصال به اینترنت لازم است',
    internetText: 'برای دریافت تصویرهای تازه\nبه اینترنت وصل شوید',
    again: 'دوباره تلاش کنید',
    question: 'به این بازی چه امتیازی می‌دهید؟',
    hint: 'روی ستاره‌ای بزنید\nکه با امتیاز شما برابر است',
    better: 'اگر می‌توانیم بازی را بهتر کنیم\nلطفاً به ما خبر بدهید!',
    write: 'به ما پیام بدهید',
    recommend: 'لطفاً در فروشگاه به بازی امتیاز بدهید\nتا دیگران هم با این بازی\nآشنا شوند!',
    store: 'رفتن به فروشگاه',
    menu: 'منوی اصلی',
    info: 'اطلاعات',
    quit: 'خروج از بازی',
    support: 'پشتیبانی',
    privacy: 'سیاست حفظ حریم خصوصی',
    terms: 'شرایط و ضوابط استفاده',
    quitTitle: 'از بازی خارج می‌شوید؟',
    sure: 'آیا واقعاً مطمئن هستید؟',
    reward: 'جایزهٔ شما:',
    watch: 'تماشای ویدیو',
    increase: 'جایزه را 20 سکه بیشتر کنید',
  },
  // Without Chinese characters, which the fonts hold only as far as the game's own texts use them.
  ja: {
    yes: 'はい、やめます！',
    no: 'いいえ、つづけます！',
    goOn: 'たびをつづける',
    errorTitle: 'よきしないエラーがおきました',
    errorText: 'もうしわけありません、エラーがおきました。\nゲームをもういちど\nよみこむひつようがあります。',
    reload: 'さいよみこみする*',
    note: '*ごめいわくをおかけしてもうしわけございません。',
    offlineTitle: 'おっと！エラーがおきました...',
    offlineText:
      'サーバーにデータをおくれませんでした。\nインターネットのせつぞくに\nもんだいがあるかもしれません。\nゲームをもういちどよみこみます。\n',
    maintenance: 'サーバーメンテナンスちゅう',
    maintenanceText: 'ただいまゲームをアップデートしています！<br/>すうふんほどかかります。',
    internetTitle: 'インターネットせつぞくがひつようです',
    internetText: 'あたらしいがぞうをダウンロードするには、\nインターネットにせつぞくしてください',
    again: 'もういちどやりなおしてください',
    question: 'このゲームをどのようにひょうかしますか？',
    hint: 'あなたのひょうかにあうほしを\nタップしてください',
    better: 'ゲームをよりよくするためのごいけんを\nぜひおきかせください！',
    write: 'メッセージをおくる',
    recommend:
      'プレイストアでゲームをひょうかして、\nほかのひとにもこのゲームのことを\nおしえてあげてください！',
    store: 'プレイストアへいどうする',
    menu: 'メインメニュー',
    info: 'インフォメーション',
    quit: 'ゲームをやめる',
    support: 'カスタマーサポート',
    privacy: 'プライバシーポリシー',
    terms: 'りようきやくおよびりようじょうけん',
    quitTitle: 'ゲームをやめますか？',
    sure: 'ほんとうにやめてもよろしいですか？',
    reward: 'あなたのごほうび：',
    watch: 'どうがをみる',
    increase: 'ごほうびを20コインふやす',
  },
};

const tableOf = (w: Words): TextTable => ({
  common: {
    yes: w.yes,
    no: w.no,
    continue: w.goOn,
    maintenance: { title: w.maintenance, text: w.maintenanceText },
  },
  error_dialog: { title: w.errorTitle, text: w.errorText, reload: w.reload, note: w.note },
  offline_dialog: { common: { title: w.offlineTitle, text: w.offlineText }, reload: w.reload },
  internet_required_dialog: { title: w.internetTitle, text: w.internetText, button: w.again },
  rate_dialog: {
    question: w.question,
    text: w.hint,
    message_us: { text: w.better, button: w.write },
    rate_us: { text: w.recommend, button: w.store },
  },
  settings_dialog: {
    menu: w.menu,
    info: w.info,
    quit_game: w.quit,
    support_service: w.support,
    privacy_policy: w.privacy,
    terms_and_conditions: w.terms,
  },
  quit_game: { title: w.quitTitle, text: w.sure, text_vertical: w.sure },
  match3: { your_reward: w.reward },
  more_lives: { watch_video: w.watch },
  daily_reward_dialog: { increase_reward: w.increase },
});

/** English stays as it is. */
export function speak(locale: string): void {
  const wanted = words[locale];
  if (wanted) registerTable(locale, tableOf(wanted));
}
