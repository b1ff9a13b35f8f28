/**
 * The German texts. They say "du" to the player and speak of friends so that it fits women and men. The pieces on the
 * board are "Steine", whatever they look like.
 */
import { anyone } from './anyone';
import type { Texts } from './en';
import { facts } from './facts/de';

export const de: Texts = {
  common: {
    yes: 'Ja!',
    no: 'Nein!',
    continue: 'Weiter',
    buy: 'Kaufen',
    shop: 'Shop',
    invite: 'Einladen',
    max_lives: 'MAX.',
    loading: 'Lädt …',
    assets_loading: 'Bilder kommen aus dem Internet …',
    exit: 'Zurück',
    no_rewarded_video: 'Gerade kein Video da',
    hard_level: 'Schweres Level!',
    collect: 'Abholen',
    maintenance: {
      title: 'Wartungspause',
      text: 'Wir aktualisieren gerade das Spiel!<br/>Das dauert nur ein paar Minuten.',
    },
    title: 'Tidewend: Spielen und reisen!',
    share: 'Teilen',
    share_with_friends: 'Mit Freunden teilen',
    price: '%{prefix}%{price}%{postfix}',
    cancel: 'Abbrechen',
    bonus: 'Bonus!',
    money: {
      zero: 'Du hast keine Münzen.',
      one: 'Du hast %{count} Münze.',
      few: 'Du hast %{count} Münzen.',
      many: 'Du hast %{count} Münzen.',
      other: 'Du hast %{count} Münzen.',
    },
    coins: {
      zero: '0 Münzen',
      one: '%{count} Münze',
      few: '%{count} Münzen',
      many: '%{count} Münzen',
      other: '%{count} Münzen',
    },
  },
  timer: {
    days: '%{count}T',
    hours: '%{count}h ',
    minutes: '%{count}m ',
    full_days: {
      zero: '%{count} Tage',
      one: '%{count} Tag',
      few: '%{count} Tage',
      many: '%{count} Tage',
      other: '%{count} Tage',
    },
    full_hours: {
      zero: '%{count} Std.',
      one: '%{count} Std.',
      few: '%{count} Std.',
      many: '%{count} Std.',
      other: '%{count} Std.',
    },
    full_minutes: {
      zero: '%{count} Min.',
      one: '%{count} Min.',
      few: '%{count} Min.',
      many: '%{count} Min.',
      other: '%{count} Min.',
    },
  },
  preloader: {
    loading: 'Lädt …',
    no_graphics:
      'Dieser Browser kann das Spiel nicht anzeigen. Aktualisiere ihn, schalte in den Einstellungen die Grafikbeschleunigung ein oder nimm einen anderen Browser.',
    text: {
      soft: 'Es gibt eine neue Version!\nWas da wohl drin ist?',
      hard: 'Zum Weiterspielen brauchst du\ndie neueste Version.',
      policy:
        "Ich akzeptiere freiwillig und vollständig<br/>die <a href='%{termsUrl}'>Nutzungsbedingungen</a><br/>und die <a href='%{privacyUrl}'>Datenschutzerklärung.</a><br/>Ich bin mindestens 16 (oder erziehungsberechtigt).",
    },
    update: 'Update',
    skip: 'Später',
    agree: 'Zustimmen',
  },
  error_dialog: {
    title: 'Fehler',
    text: 'Da ist etwas schiefgelaufen.\nBitte lade das Spiel neu.',
    reload: 'Neu laden*',
    note: '*Tut uns leid! Wir kümmern uns darum.',
  },
  offline_dialog: {
    common: {
      title: 'Ups, das ging schief!',
      text: 'Ein paar Daten sind nicht\nbeim Server angekommen.\nVielleicht hakt das Internet.\nBitte lade das Spiel neu.',
    },
    downloader: {
      title: 'Download-Fehler',
      text: 'Der Download ist abgebrochen.\nVielleicht hakt das Internet.\nVersuch es noch mal!',
    },
    reload: 'Neu laden',
  },
  internet_required_dialog: {
    title: 'Kein Internet',
    text: 'Ohne Internet kommen\nkeine neuen Bilder an',
    button: 'Noch mal',
  },
  rate_dialog: {
    question: 'Wie gefällt dir das Spiel?',
    text: 'Wie viele Sterne\ngibst du uns?',
    message_us: {
      text: 'Was können wir besser machen?\nSchreib es uns!',
      button: 'Schreiben',
    },
    rate_us: {
      text: 'Bewerte uns im Play Store,\ndamit auch andere\nauf die Reise gehen!',
      button: 'Zum Play Store',
    },
  },
  settings_dialog: {
    menu: 'Menü',
    info: 'Infos',
    mail: 'Post',
    quit_level: 'Zur Karte',
    quit_game: 'Beenden',
    support_service: 'Support',
    privacy_policy: 'Datenschutz',
    terms_and_conditions: 'Nutzungsbedingungen',
    shop: 'Shop',
    connect: 'Verbinden',
    invite: 'Einladen',
  },
  quit_game: { title: 'Du gehst schon?', text: 'Ganz sicher?', text_vertical: 'Ganz sicher?' },
  shop_offline: {
    title: 'Kein Internet',
    text: 'Ohne Internet\nhat der Shop zu.\nSchalte WLAN oder\nmobile Daten ein und\nversuch es noch mal.',
    try_again: 'Noch mal',
  },
  payment_validation_error_dialog: {
    text: 'Die Zahlung hat nicht geklappt.\nBitte schreib\nunserem Support.',
  },
  match3: {
    play: 'Spielen',
    level: 'Level %{level}',
    bonus_level: 'Bonus',
    goals: 'Ziele',
    boosts: 'Booster',
    score: 'Punkte',
    moves_left: 'Züge',
    completed: 'Level geschafft!',
    skip_animations: 'Tippen zum Fortfahren',
    reward: 'Belohnung',
    your_reward: 'Deine Belohnung:',
    scores: { current: 'Punkte:', best: 'Dein Rekord:' },
    goal_reached: 'Level geschafft!',
    goal_text: 'Das sammelst du:',
    reward_collected: 'Belohnung schon\nabgeholt!',
    highscores: 'Rekorde',
  },
  quit_level: { title: 'Aufgeben?', text: 'Ganz sicher?', text_vertical: 'Ganz sicher?' },
  level_failed: {
    title: 'Nicht geschafft!',
    text: 'Komm, noch eine Runde!',
    unlimited_lives: 'Du hast unbegrenzte Leben!',
    replay: 'Noch mal!',
  },
  moves_ended: {
    title: 'Das war knapp!',
    note: 'Noch ist alles drin!',
    buy_moves: '+5 Züge',
    advertising: '+2 Züge',
    ask_friends: 'Freunde fragen',
    request_text: 'Danke für deine Hilfe! Hier ist ein Leben für dich. Lass uns zusammen reisen!',
  },
  more_lives: {
    title: 'Leben auffüllen',
    instant_refill: 'Sofort voll',
    unlimited_lives: '12 Stunden\nunbegrenzt',
    free_lives: 'Gratis',
    watch_video: 'Video',
    ask_friends: 'Fragen',
  },
  start_level_dialog: { reset_timer: 'Sofort spielen!' },
  tutorial: {
    match3_basic: {
      0: { text: 'Tausche Steine\nund bring 3\nin eine Reihe.' },
      1: { text: 'Bilde Dreierreihen\nund schaffe\ndas Level.' },
      2: { text: 'Super!\nMach weiter so!' },
    },
    match3_arrows: {
      0: { text: 'Jetzt bring 4\nin eine Reihe.\nDas gibt einen\nwaagerechten Blitz.', response: 'Klasse!' },
      1: { text: 'Bilde eine Reihe\nmit dem Blitz.\nEr knackt die Steine\nmit Blüten.', response: 'Super!' },
      2: { text: 'Weiter so!\nHol dir auch\nden Rest.' },
    },
    match3_crossed_arrows: {
      0: { text: 'Leg ein T\naus 5 Steinen.\nDas gibt einen\nKreuzblitz.', response: 'Klasse!' },
      1: { text: 'Bilde eine Reihe\nmit dem Blitz.\nEr knackt die Steine\nmit Blüten.', response: 'Super!' },
      2: { text: 'Weiter so!\nHol dir auch\nden Rest.' },
    },
    match3_balloon: {
      0: { text: 'Leg ein L\naus 5 Steinen.\nDas gibt\neine Bombe.' },
      1: { text: 'Bilde eine Reihe\nmit der Bombe,\nund sie geht hoch!' },
      2: { text: 'Weiter so!\nHol dir auch\nden Rest.' },
    },
    match3_crystal: {
      0: { text: 'Bring 5\nin eine Reihe.\nDas gibt einen\nRegenbogenkristall.' },
      1: { text: 'Tausche den\nRegenbogenkristall\nmit dem roten Stein:\nAlle roten sind weg!' },
      2: { text: 'Du machst das toll!\nWeiter so!' },
    },
    match3_boost_hammer: {
      0: { text: 'Hurra! Hier kommt\ndein Booster\n„Hammer“.\nProbier ihn aus!' },
      1: { text: 'Hau hier mal drauf!' },
      2: { text: 'Hier gibt es\nHämmer ohne Ende.\nHau noch mal drauf!' },
    },
    first_bonus_level: {
      0: { text: 'Schaffe Bonuslevel\nund hol dir\nnoch mehr Belohnungen!' },
    },
    after_first_bonus_level: {
      0: { text: 'Schaffe alle Level in Paris.\nDann wartet\neine Überraschung!' },
    },
  },
  booster_gift: {
    text: {
      crossed_arrows: 'Ein Geschenk für dich:\n1 Kreuzblitz!',
      hammer: 'Ein Geschenk für dich:\n1 Hammer!',
      crystal: 'Ein Geschenk für dich:\n1 Regenbogenstern!',
      balloon: 'Ein Geschenk für dich:\n1 Bombe!',
    },
  },
  get_advertising_ingame_booster_dialog: { description: 'Setz den Booster\ngleich ein!', button: 'Los!' },
  not_enough_money: {
    title: 'Zu wenige Münzen!',
    text: 'Deine Münzen reichen nicht!\nNeue bekommst du\nim Shop',
    button: 'Zum Shop',
  },
  episode_finished: {
    title: 'Episode geschafft!',
    text: 'Zeit für ein\nErinnerungsfoto!',
    photo: 'Foto machen!',
  },
  episodes_finished: {
    text: 'Neue Episoden\nkommen ganz bald!\nKomm in unsere Gruppe\nund verpass nichts!',
    button: 'Zur Gruppe',
  },
  level_fact: { title: 'Schon gewusst?', button: 'Interessant!' },
  level_souvenir: { title: 'Glückwunsch!', text: 'Hier, ein Souvenir für dich!', get: 'Einpacken!' },
  stars_reward: {
    title: 'Sternebonus',
    text: anyone('%{stars} Sterne geschafft!\nDafür gibt es eine Belohnung.'),
    left_stars: {
      zero: 'Noch %{count} Sterne\nbis zur nächsten Belohnung',
      one: 'Noch 1 Stern\nbis zur nächsten Belohnung',
      few: 'Noch %{count} Sterne\nbis zur nächsten Belohnung',
      many: 'Noch %{count} Sterne\nbis zur nächsten Belohnung',
      other: 'Noch %{count} Sterne\nbis zur nächsten Belohnung',
    },
    reward_collected: anyone('Du hast schon alle Sterne!\nAuf ins nächste Land!'),
    collect: 'Abholen',
    close: 'Okay',
  },
  take_photo: { button: 'Ins Album damit!' },
  event_dialog: {
    halloween: { title: 'Halloween', text: 'Besuch jetzt\neinen besonderen Ort:\nDraculas Schloss!' },
    new_year: { title: 'Neujahr', text: 'Besuch jetzt\neinen besonderen Ort:\nden Winterwald!' },
    valentines_day: {
      title: 'Valentinstag',
      text: 'Besuch jetzt\neinen besonderen Ort:\ndas Wolkenschloss!',
    },
    march_eight: {
      title: 'Hallo, Frühling!',
      text: 'Besuch jetzt\neinen besonderen Ort:\nden Frühlingspark!',
    },
    rewards: 'Belohnungen:',
  },
  event_episode_finished: {
    title: 'Episode geschafft!',
    text: {
      halloween: anyone('Glückwunsch, Draculas Schloss\nist geschafft! Du bekommst:'),
      new_year: anyone('Glückwunsch, der Winterwald\nist geschafft! Du bekommst:'),
      valentines_day: anyone('Glückwunsch, das Wolkenschloss\nist geschafft! Du bekommst:'),
      march_eight: anyone('Glückwunsch, der Frühlingspark\nist geschafft! Du bekommst:'),
    },
  },
  game_event_dialog: {
    no_internet: 'Zum Mitmachen\nbrauchst du\nInternet.',
    not_available: 'Ab Level %{level}\nbist du dabei.',
    try_again: 'Noch mal',
  },
  regatta_event_dialog: { title: 'Luftregatta', text: 'Schaffe Level,\nhol dir Belohnungen!' },
  theater_event_dialog: {
    title: 'Theater',
    text: 'Schaffe 5 Level am Stück\nund hol dir die Belohnung!',
    button: 'Spielen',
  },
  get_stars_reward_dialog: { increase_reward: 'Noch 20 obendrauf' },
  collection_dialog: {
    assemble_collection: 'Füll deine Sammlung\nund gewinn Preise!',
    collection_complete: 'Sammlung komplett!',
  },
  shop: {
    ads_off: 'Werbefrei',
    tags: {
      tourist_pack: 'Touristenset',
      safe_travel: 'Gute Reise!',
      super_set: 'Superset',
      travel_kit: 'Reiseset',
      mega_set: 'Megaset',
      all_inclusive: 'Alles inklusive',
    },
    badges: { hit: 'HIT!', bargain: 'Günstig!', best: 'Top!' },
  },
  newbie_pack: { title: 'Sonderangebot', discount: 'Save', last_chance: 'Letzte Chance!' },
  first_purchase_gift: {
    ribbon: 'Geschenk zum ersten Kauf!',
    ribbon_ads_off: 'Mit jedem Kauf werbefrei!',
    caption: 'Dein erster Kauf!',
    no_more_ads: 'Werbung ade!',
  },
  rewards: {
    money: {
      zero: '0 Münzen',
      one: '%{count} Münze',
      few: '%{count} Münzen',
      many: '%{count} Münzen',
      other: '%{count} Münzen',
    },
    unlimited_lives: 'Unendliche Leben',
    ingame_booster: 'Booster „%{booster}“',
    startup_booster: 'Booster „%{booster}“',
  },
  gacha: {
    note: 'Komm jeden Tag und dreh einmal gratis!',
    note_vertical: 'Komm jeden Tag\nund dreh einmal gratis!',
    win_level_note: 'Schaffe Level %{level}, dann darfst du drehen!',
    win_level_note_vertical: 'Schaffe Level %{level},\ndann darfst du drehen!',
    advertising_note: 'Schau ein kurzes Video und dreh noch mal gratis',
    advertising_note_vertical: 'Schau ein kurzes Video\nund dreh noch mal gratis',
    button_spin: 'Drehen',
  },
  reward_for_return: {
    title: 'Da bist du ja!',
    text: 'Bleib bei uns!',
    button: 'Danke!',
    day_1: 'Einen ganzen Tag nicht gespielt? Komm zurück, wir schenken dir 6 Stunden unbegrenzte Leben!',
    day_7:
      'Wir haben dich die ganze Woche vermisst! Im Spiel wartet ein Geschenk: 6 Stunden unbegrenzte Leben!',
    day_14:
      'Lust auf ein tolles Geschenk von Tidewend? Schau rein und hol dir 6 Stunden unbegrenzte Leben und ein paar Hämmer!',
    day_28: 'Linnet und ihr Kätzchen haben ein wunderbares Geschenk für dich! Schau rein und hol es dir!',
  },
  daily_reward_dialog: {
    title: 'Tagesbonus',
    play_every_day: 'Jeden Tag wartet eine Belohnung!',
    play_every_day_vertical: 'Jeden Tag wartet\neine Belohnung!',
    select_and_open: 'Such dir eins aus!',
    increase_reward: 'Noch 20 obendrauf',
    hooray: 'Alles für dich!',
    button: 'Abholen',
  },
  black_friday_sale_dialog: { sale: 'save' },
  new_year_sale_dialog: { caption: 'Winter-Sale', sale: 'SUPER-\nSale!' },
  no_ads_dialog: {
    caption: 'Werbefrei',
    text: 'Videos für Belohnungen\ngibt es weiterhin!',
    text_vertical: 'Videos für Belohnungen\ngibt es weiterhin!',
  },
  piggy_bank_dialog: {
    caption_empty: 'Schaffe Level, spar Münzen!',
    caption: 'Knack das Sparschwein\nund hol dir die Münzen!',
    last_chance: 'Letzte Chance,\ndas Schwein zu knacken!',
    enlarge_capacity: 'Platz für {coin} %{amount} mehr im Sparschwein',
    watch: 'Video',
    smash: 'Knacken',
  },
  progressive_reward: {
    header_mobile: 'Schick Freunden liebe Post\nund hol dir Belohnungen!',
    header_vertical: 'Schick Freunden liebe Post\nund hol dir Belohnungen!',
    description_mobile: 'Die Belohnung ist schon unterwegs',
    description_vertical: 'Die Belohnung\nist schon unterwegs',
    button_deliver: 'Senden',
    header_get: 'Hol dir die Belohnung!',
  },
  data: {
    boosters: {
      ingame: {
        hammer: { name: 'Hammer', description: 'Zerschlägt einen Stein\nauf dem Feld.' },
        balloon: { name: 'Bombe', description: 'Explodiert und räumt\n3×3 Felder leer.' },
        crossed_arrows: { name: 'Kreuzblitz', description: 'Räumt eine Spalte\nund eine Zeile leer.' },
        crystal: { name: 'Regenbogenstern', description: 'Räumt alle Steine\neiner Farbe ab.' },
      },
      startup: {
        arrows: {
          name: 'Bombe und Blitz',
          description: 'Zu Beginn liegen\neine Bombe und ein\nsenkrechter Blitz\nauf dem Feld.',
        },
        balloon: { name: 'Bomben', description: 'Zu Beginn des Levels\nliegen zwei Bomben\nauf dem Feld.' },
        crystal: {
          name: 'Regenbogenkristalle',
          description: 'Zu Beginn des Levels\nliegen zwei\nRegenbogenkristalle\nauf dem Feld.',
        },
      },
    },
    credit_packages: {
      lives: '%{count} Stunden unbegrenzte Leben in Tidewend',
      coins: '+%{amount} Münzen in Tidewend',
      coins_boosters: '+%{amount} Münzen und Booster in Tidewend',
      coins_boosters_lives: '+%{amount} Münzen, Booster und Leben in Tidewend',
      ads_off: 'Keine Werbung mehr, die man nicht überspringen kann',
      piggy_bank: 'Sparschwein',
    },
    locations: {
      1: 'Paris',
      2: 'Ägypten',
      3: 'Rom',
      4: 'Athen',
      5: 'China',
      6: 'Japan',
      7: 'Niagara',
      8: 'New York',
      9: 'Indien',
      10: 'Las Vegas',
      11: 'Peru',
      12: 'Moskau',
      13: 'Amazonas',
      14: 'London',
      15: 'Marokko',
      16: 'Rio de Janeiro',
      17: 'Sydney',
      18: 'Osterinsel',
      19: 'Alpen',
      20: 'Karibik',
      21: 'Istanbul',
      22: 'Stonehenge',
      23: 'Kuba',
      24: 'Grand Canyon',
      25: 'Abu Dhabi',
      26: 'Venedig',
      27: 'Malediven',
      28: 'Irland',
      29: 'Spanien',
      halloween: 'Halloween',
      new_year: 'Neujahr',
      valentines_day: 'Valentinstag',
      march_eight: 'Hallo, Frühling!',
      theater: 'Theater',
    },
    sales: {
      april_sale_2018: {
        name: 'Frische Angebote',
        description: 'Bei uns ist Sale!\nNicht verpassen:\nAlles 50 % günstiger!',
      },
      may_sale_2018: {
        name: 'Bald ist Sommer',
        description:
          'Der Sommer lässt noch auf sich warten,\nbei Tidewend ist es schon heiß:\ndoppelt so viel zum selben Preis!',
      },
      june_sale_2018: {
        name: 'Sommer-Sale',
        description:
          'Der Sommer ist die schönste Zeit!\nUnd die beste für Schnäppchen:\nAlles 50 % günstiger!',
      },
      july_sale_2018: {
        name: 'Heiße Angebote',
        description: 'Heißer als dieser Sommer:\ndoppelt so viel zum selben Preis!',
      },
      august_sale_2018: {
        name: 'Erntefest',
        description: 'Der Spätsommer meint es gut.\nZeit für die Ernte:\nAlles 50 % günstiger!',
      },
      september_sale_2018: {
        name: 'Preise im freien Fall',
        description:
          'Es ist Herbst,\nund die Preise fallen wie die Blätter!\nGreif zu: doppelt so viel\nzum selben Preis!',
      },
      halloween_sale_2018: {
        name: 'Halloween',
        description: 'Schaurig gute Preise:\nAlles 50 % günstiger!',
      },
      black_friday_sale: {
        name: 'Black Friday',
        description: 'Das darfst du nicht verpassen:\ndoppelt so viel\nzum selben Preis!',
      },
      christmas_sale_2018: {
        name: 'Frohes Fest!',
        description:
          'Es weihnachtet sehr!\nHol dir alles zum halben Preis,\nschaffe Level und spiel mit Freunden!',
      },
      new_year_sale_2019: {
        name: 'Guten Rutsch!',
        description: 'Draußen ist Winter,\nbei uns ist es kuschelig warm:\ndoppelt so viel zum selben Preis!',
      },
      february_sale_2019: {
        name: 'Valentinstag',
        description: 'Für alle, die wir lieb haben:\nAlles 50 % günstiger!',
      },
      march_sale_2019: {
        name: 'Frühlingsanfang',
        description:
          'Der Frühling kommt!\nDieses Angebot lässt Schnee schmelzen:\ndoppelt so viel zum selben Preis!',
      },
    },
  },
  ask_friends: {
    tabs: { game: 'Freunde im Spiel' },
    select_all: 'Alle',
    send: 'Senden',
    ask_live: { title: 'Frag Freunde nach Leben' },
    invite: { title: 'Lade Freunde ein' },
    send_live: { title: 'Schick Freunden Leben' },
    search_placeholder: 'Suchen',
  },
  overtaken_by_points: {
    caption: 'Hurra!',
    title: anyone('Neuer Rekord\nunter Freunden!'),
    support_friend: 'Schick etwas Trost',
    send: 'Senden',
    send_live_text: {
      bonus: {
        female:
          'Ich habe deinen Rekord in Bonuslevel %{level} („%{episode}“) geknackt! Hier ist ein Leben für dich, hol ihn dir zurück!',
        male: 'Ich habe deinen Rekord in Bonuslevel %{level} („%{episode}“) geknackt! Hier ist ein Leben für dich, hol ihn dir zurück!',
      },
      event: {
        female:
          'Ich habe deinen Rekord in Level %{level} („%{episode}“) geknackt! Hier ist ein Leben, zeig mir, dass du es besser kannst!',
        male: 'Ich habe deinen Rekord in Level %{level} („%{episode}“) geknackt! Hier ist ein Leben, zeig mir, dass du es besser kannst!',
      },
      normal: {
        female:
          'Ich habe deinen Rekord in Level %{level} geknackt! Hier ist ein Leben für dich, hol ihn dir zurück!',
        male: 'Ich habe deinen Rekord in Level %{level} geknackt! Hier ist ein Leben für dich, hol ihn dir zurück!',
      },
    },
  },
  overtaken_by_level: {
    caption: 'Hurra!',
    title: anyone('Du hast jemanden\nauf der Karte überholt!'),
    support_friend: 'Schick etwas Trost',
    send: 'Senden',
    level: 'Level %{level}',
    send_live_text: {
      female:
        'Ich habe Level %{level} geschafft und liege jetzt vor dir! Hier ist ein Leben, fang mich doch!',
      male: 'Ich habe Level %{level} geschafft und liege jetzt vor dir! Hier ist ein Leben, fang mich doch!',
    },
  },
  friends_bonus: {
    title: 'Freunde-Bonus',
    status: {
      zero: 'Noch spielt niemand mit',
      one: '%{count} Freund spielt mit',
      few: '%{count} Freunde spielen mit',
      many: '%{count} Freunde spielen mit',
      other: '%{count} Freunde spielen mit',
    },
    text: 'Je mehr Freunde mitspielen,\ndesto lustiger wird die Reise!\nFür je 5 Freunde, die anfangen,\ngibt es eine Belohnung!',
    collect: 'Abholen',
    invite: 'Einladen',
    rewards: 'Das hast du abgeholt:\n%{reward}',
  },
  inbox: {
    title: 'Post',
    invite_friends: 'Freunde einladen',
    invite_more_friends: 'Lade Freunde ein, und sie schicken dir Leben!',
    empty: 'Keine Post da.',
    send: 'Senden',
    accept: 'Danke!',
    more: 'Mehr',
    hide: 'Ausblenden',
    help: 'Helfen',
    admin_message: 'Post vom Entwicklerteam:',
    request_text: anyone({
      ask_live: {
        zero: '%{name} bittet dich um ein Leben',
        one: '%{name} und noch jemand bitten dich um ein Leben',
        few: '%{name} und %{count} andere bitten dich um ein Leben',
        many: '%{name} und %{count} andere bitten dich um ein Leben',
        other: '%{name} und %{count} andere bitten dich um ein Leben',
      },
      send_live: {
        zero: '%{name} hat dir ein Leben geschickt',
        one: '%{name} und noch jemand haben dir Leben geschickt',
        few: '%{name} und %{count} andere haben dir Leben geschickt',
        many: '%{name} und %{count} andere haben dir Leben geschickt',
        other: '%{name} und %{count} andere haben dir Leben geschickt',
      },
      ask_ticket: {
        zero: '%{name} bittet dich um ein Ticket',
        one: '%{name} und noch jemand bitten dich um ein Ticket',
        few: '%{name} und %{count} andere bitten dich um ein Ticket',
        many: '%{name} und %{count} andere bitten dich um ein Ticket',
        other: '%{name} und %{count} andere bitten dich um ein Ticket',
      },
    }),
    friend_message: anyone({
      zero: '%{name} spielt jetzt Tidewend!',
      one: '%{name} und noch jemand spielen jetzt Tidewend!',
      few: '%{name} und %{count} andere spielen jetzt Tidewend!',
      many: '%{name} und %{count} andere spielen jetzt Tidewend!',
      other: '%{name} und %{count} andere spielen jetzt Tidewend!',
    }),
  },
  requests: {
    invite: {
      title: 'Lade Freunde ein',
      message: 'Spiel mit mir Tidewend! Das ist ein 3-Gewinnt-Spiel, mit dem wir um die Welt reisen!',
    },
    ask_live: {
      title: 'Frag Freunde um Hilfe',
      message: 'Schickst du mir bitte ein Leben? Ich will unbedingt weiterreisen!',
    },
    send_live: {
      title: 'Hilf deinen Freunden',
      message: 'Hier ist ein Leben für dich! Lass uns zusammen reisen!',
    },
  },
  notifications: {
    reward_for_return: {
      1: {
        title: 'Du fehlst uns!',
        text: 'Einen ganzen Tag ohne dich! Komm zurück, wir schenken dir 6 Stunden unbegrenzte Leben!',
      },
      7: {
        title: 'Du fehlst uns sehr!',
        text: 'Eine ganze Woche ohne dich! Im Spiel wartet ein Geschenk: 6 Stunden unbegrenzte Leben!',
      },
      14: {
        title: 'Etwas Besonderes für dich',
        text: 'Lust auf ein tolles Geschenk von Tidewend? Schau rein und hol dir 6 Stunden unbegrenzte Leben und ein paar Hämmer!',
      },
      28: {
        title: 'Reiselust?',
        text: 'Linnet und ihr Kätzchen haben ein wunderbares Geschenk für dich! Schau rein und hol es dir!',
      },
    },
    lives_restored: {
      1: { title: 'Paris wartet!', text: 'Deine Leben sind wieder voll, die Reise geht weiter! ❤️' },
      2: { title: 'Ägypten wartet!', text: 'Deine Leben sind wieder voll, die Reise geht weiter! ❤️' },
      other: { title: 'Bist du bereit?', text: 'Deine Leben sind wieder voll, die Reise geht weiter! ❤️' },
    },
    collection: {
      title: 'Spielen und reisen!',
      text: 'Schaffe alle Level der Episode und sammle Souvenirs! So entsteht deine eigene Sammlung!',
    },
    selfie: {
      title: 'Bitte lächeln!',
      text: 'Schaffe eine Episode und mach im letzten Level ein Selfie! Bring aus jedem Land ein Foto mit!',
    },
    facts: {
      title: 'Interessant …',
      text: 'In manchen Leveln verstecken sich kuriose Fakten über das Land. Du wirst staunen!',
    },
    bonus_levels: {
      title: 'Bonus!',
      text: 'Schaffe Bonuslevel und hol dir Belohnungen! Jede Episode hat 6 davon: ganz schön knifflig, aber es lohnt sich!',
    },
    air_regatta: {
      title: 'Luftregatta!',
      text: 'Das neue Event hat begonnen! Schaffe 12 Level und hol dir besondere Belohnungen. Beeil dich, die Zeit läuft!',
    },
    theater: {
      title: 'Vorhang auf!',
      text: 'Komm mit ins Theater! Schaffe 5 Level und hol dir eine besondere Belohnung!',
    },
  },
  fact: facts,
};
