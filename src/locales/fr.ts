import type { Texts } from './en';
import { facts } from './facts/fr';

export const fr: Texts = {
  common: {
    yes: 'Oui !',
    no: 'Non !',
    continue: 'Continuer',
    buy: 'Acheter',
    shop: 'Boutique',
    invite: 'Inviter',
    max_lives: 'MAX.',
    loading: 'Chargement...',
    assets_loading: 'Les images arrivent par Internet...',
    exit: 'Quitter',
    no_rewarded_video: 'Aucune vidéo disponible',
    hard_level: 'Niveau difficile !',
    collect: 'Prendre',
    maintenance: {
      title: 'Pause technique',
      text: 'Nous mettons le jeu à jour !<br/>Il revient dans quelques minutes.',
    },
    title: 'Tidewend - Joue et voyage !',
    share: 'Partager',
    share_with_friends: 'Partager avec mes amis',
    price: '%{prefix}%{price}%{postfix}',
    cancel: 'Annuler',
    bonus: 'Bonus !',
    money: {
      zero: 'Tu n’as pas de pièces.',
      one: 'Tu as %{count} pièce.',
      few: 'Tu as %{count} pièces.',
      many: 'Tu as %{count} pièces.',
      other: 'Tu as %{count} pièces.',
    },
    coins: {
      zero: '0 pièce',
      one: '%{count} pièce',
      few: '%{count} pièces',
      many: '%{count} pièces',
      other: '%{count} pièces',
    },
  },
  timer: {
    days: '%{count}j',
    hours: '%{count}h',
    minutes: '%{count}m',
    full_days: {
      zero: '%{count} jour',
      one: '%{count} jour',
      few: '%{count} jours',
      many: '%{count} jours',
      other: '%{count} jours',
    },
    full_hours: {
      zero: '%{count} heure',
      one: '%{count} heure',
      few: '%{count} heures',
      many: '%{count} heures',
      other: '%{count} heures',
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
    loading: 'Chargement...',
    no_graphics:
      'Ce navigateur ne peut pas afficher le jeu. Mets-le à jour, active l’accélération graphique dans ses réglages ou essaie un autre navigateur.',
    text: {
      soft: 'Une nouvelle version est là !\nQue peut-elle bien cacher ?',
      hard: 'Pour continuer à jouer,\ninstalle la dernière version.',
      policy:
        "J’accepte librement et pleinement<br/>les <a href='%{termsUrl}'>conditions d’utilisation</a> et la <a href='%{privacyUrl}'>politique de confidentialité.</a><br/>J’ai au moins 16 ans (ou je suis titulaire de l’autorité parentale).",
    },
    update: 'Mettre à jour',
    skip: 'Plus tard',
    agree: 'J’accepte',
  },
  error_dialog: {
    title: 'Erreur',
    text: 'Quelque chose a mal tourné.\nIl faut relancer le jeu.',
    reload: 'Relancer*',
    note: '*Désolés ! Nous allons réparer ça.',
  },
  offline_dialog: {
    common: {
      title: 'Oups ! Petit souci...',
      text: 'Certaines données ne sont pas\narrivées jusqu’au serveur.\nLa connexion à Internet\nfait peut-être des siennes.\nIl faut relancer le jeu.',
    },
    downloader: {
      title: 'Téléchargement raté',
      text: 'La connexion à Internet\nfait des siennes.\nEssaie encore une fois !',
    },
    reload: 'Relancer',
  },
  internet_required_dialog: {
    title: 'Il te faut Internet',
    text: 'Connecte-toi à Internet\npour recevoir les nouvelles images',
    button: 'Réessayer',
  },
  rate_dialog: {
    question: 'Le jeu te plaît ?',
    text: 'Combien d’étoiles\nnous donnes-tu ?',
    message_us: {
      text: 'Comment rendre le jeu meilleur ?\nDis-nous tout !',
      button: 'Nous écrire',
    },
    rate_us: {
      text: 'Note le jeu sur le Play Store\npour que d’autres\npartent en voyage !',
      button: 'Ouvrir le Play Store',
    },
  },
  settings_dialog: {
    menu: 'Menu',
    info: 'Infos',
    mail: 'Courrier',
    quit_level: 'Vers la carte',
    quit_game: 'Quitter',
    support_service: 'Assistance',
    privacy_policy: 'Confidentialité',
    terms_and_conditions: 'Conditions d’utilisation',
    shop: 'Boutique',
    connect: 'Connexion',
    invite: 'Inviter',
  },
  quit_game: { title: 'Quitter ?', text: 'Vraiment ?', text_vertical: 'Vraiment ?' },
  shop_offline: {
    title: 'Il te faut Internet',
    text: 'La boutique a besoin\nd’une connexion à Internet.\nActive le Wi-Fi ou\nles données mobiles\net réessaie.',
    try_again: 'Réessayer',
  },
  payment_validation_error_dialog: {
    text: 'Un imprévu a bloqué\nle paiement.\nÉcris à notre assistance.',
  },
  match3: {
    play: 'Jouer',
    level: 'Niveau %{level}',
    bonus_level: 'Bonus',
    goals: 'Objectifs',
    boosts: 'Boosters',
    score: 'Score',
    moves_left: 'Coups',
    completed: 'Niveau réussi !',
    skip_animations: 'Touche pour continuer',
    reward: 'Cadeau',
    your_reward: 'Ton cadeau :',
    scores: { current: 'Score :', best: 'Ton record :' },
    goal_reached: 'Niveau réussi !',
    goal_text: 'À récolter :',
    reward_collected: 'Cadeau déjà\nrécupéré !',
    highscores: 'Records',
  },
  quit_level: { title: 'Quitter ?', text: 'Vraiment ?', text_vertical: 'Vraiment ?' },
  level_failed: {
    title: 'Raté !',
    text: 'Allez, encore une partie !',
    unlimited_lives: 'Tes vies sont illimitées !',
    replay: 'Rejouer !',
  },
  moves_ended: {
    title: 'Tu y étais presque !',
    note: 'Rien n’est perdu !',
    buy_moves: '+5 coups',
    advertising: '+2 coups',
    ask_friends: 'Demander',
    request_text: 'Merci pour ton aide ! Voici une vie pour toi. Voyageons ensemble !',
  },
  more_lives: {
    title: 'Refaire le plein',
    instant_refill: 'Plein immédiat',
    unlimited_lives: 'Illimitées\npendant 12 h',
    free_lives: 'Gratuit',
    watch_video: 'Vidéo',
    ask_friends: 'Amis',
  },
  start_level_dialog: { reset_timer: 'Sans attendre !' },
  tutorial: {
    match3_basic: {
      0: { text: 'Échange des objets\npour en aligner 3.' },
      1: { text: 'Forme des trios\npour réussir\nle niveau.' },
      2: { text: 'Super !\nContinue comme ça !' },
    },
    match3_arrows: {
      0: { text: 'Aligne 4 objets\npour créer un\néclair horizontal.', response: 'Bravo !' },
      1: {
        text: 'Aligne l’éclair\npour briser\nles objets fleuris.',
        response: 'Super !',
      },
      2: { text: 'Continue\npour récolter\ntout le reste.' },
    },
    match3_crossed_arrows: {
      0: { text: 'Forme un T\navec 5 objets pour\ncréer un éclair croisé.', response: 'Bravo !' },
      1: {
        text: 'Aligne l’éclair\npour briser\nles objets fleuris.',
        response: 'Super !',
      },
      2: { text: 'Continue\npour récolter\ntout le reste.' },
    },
    match3_balloon: {
      0: { text: 'Forme un L\navec 5 objets\npour créer\nune bombe.' },
      1: { text: 'Aligne la bombe\navec d’autres objets :\nboum !' },
      2: { text: 'Continue\npour récolter\ntout le reste.' },
    },
    match3_crystal: {
      0: { text: 'Aligne 5 objets\npour créer un\ncristal arc-en-ciel.' },
      1: { text: 'Échange le cristal\navec l’objet rouge :\ntous les rouges\ndisparaissent !' },
      2: { text: 'Tu te débrouilles\nà merveille !' },
    },
    match3_boost_hammer: {
      0: { text: 'Hourra ! Voici\nle booster\n« Marteau ».\nEssaie-le !' },
      1: { text: 'Tape ici\nde toutes tes forces !' },
      2: { text: 'Dans ce niveau,\nles marteaux\nsont illimités.\nTape encore !' },
    },
    first_bonus_level: {
      0: { text: 'Réussis les niveaux\nbonus pour gagner\nd’autres cadeaux !' },
    },
    after_first_bonus_level: {
      0: { text: 'Réussis tous\nles niveaux de Paris :\nune surprise t’attend !' },
    },
  },
  booster_gift: {
    text: {
      crossed_arrows: 'Un cadeau pour toi :\n1 éclair croisé !',
      hammer: 'Un cadeau pour toi :\n1 marteau !',
      crystal: 'Un cadeau pour toi :\n1 étoile arc-en-ciel !',
      balloon: 'Un cadeau pour toi :\n1 bombe !',
    },
  },
  get_advertising_ingame_booster_dialog: {
    description: 'Utilise ce booster\ntout de suite !',
    button: 'Activer',
  },
  not_enough_money: {
    title: 'Pas assez de pièces !',
    text: 'Tu n’as plus assez\nde pièces ! La boutique\nen a plein',
    button: 'À la boutique',
  },
  episode_finished: {
    title: 'Étape terminée !',
    text: 'C’est le moment\nde faire une photo !',
    photo: 'Prendre la photo !',
  },
  episodes_finished: {
    text: 'De nouvelles étapes\narrivent très bientôt !\nRejoins notre groupe\npour ne rien manquer !',
    button: 'Le groupe',
  },
  level_fact: { title: 'Le savais-tu ?', button: 'Intéressant !' },
  level_souvenir: { title: 'Félicitations !', text: 'Tiens, un souvenir pour toi !', get: 'Prendre' },
  stars_reward: {
    title: 'Cadeau d’étoiles',
    text: {
      female: 'Tu as %{stars} étoiles !\nÇa mérite un cadeau.',
      male: 'Tu as %{stars} étoiles !\nÇa mérite un cadeau.',
    },
    left_stars: {
      zero: 'Plus que %{count} étoile\navant le prochain cadeau',
      one: 'Plus qu’une étoile\navant le prochain cadeau',
      few: 'Plus que %{count} étoiles\navant le prochain cadeau',
      many: 'Plus que %{count} étoiles\navant le prochain cadeau',
      other: 'Plus que %{count} étoiles\navant le prochain cadeau',
    },
    reward_collected: {
      female: 'Tu as déjà toutes les étoiles !\nEn route pour un autre pays !',
      male: 'Tu as déjà toutes les étoiles !\nEn route pour un autre pays !',
    },
    collect: 'Prendre',
    close: 'Fermer',
  },
  take_photo: { button: 'Dans mon album !' },
  event_dialog: {
    halloween: {
      title: 'Halloween',
      text: 'En ce moment, visite\nun lieu unique :\nle château de Dracula !',
    },
    new_year: { title: 'Nouvel An', text: 'En ce moment, visite\nun lieu unique :\nla forêt d’hiver !' },
    valentines_day: {
      title: 'Saint-Valentin',
      text: 'En ce moment, visite\nun lieu unique :\nle château des nuages !',
    },
    march_eight: {
      title: 'Voilà le printemps !',
      text: 'En ce moment, visite\nun lieu unique :\nle parc du printemps !',
    },
    rewards: 'Cadeaux :',
  },
  event_episode_finished: {
    title: 'Étape terminée !',
    text: {
      halloween: {
        male: 'Bravo, le château de Dracula\nest terminé ! Tu reçois :',
        female: 'Bravo, le château de Dracula\nest terminé ! Tu reçois :',
      },
      new_year: {
        male: 'Bravo, la forêt d’hiver\nest terminée ! Tu reçois :',
        female: 'Bravo, la forêt d’hiver\nest terminée ! Tu reçois :',
      },
      valentines_day: {
        male: 'Bravo, le château des nuages\nest terminé ! Tu reçois :',
        female: 'Bravo, le château des nuages\nest terminé ! Tu reçois :',
      },
      march_eight: {
        male: 'Bravo, le parc du printemps\nest terminé ! Tu reçois :',
        female: 'Bravo, le parc du printemps\nest terminé ! Tu reçois :',
      },
    },
  },
  game_event_dialog: {
    no_internet: 'Pour participer,\nil te faut\nInternet.',
    not_available: 'Rendez-vous\nau niveau %{level} !',
    try_again: 'Réessayer',
  },
  regatta_event_dialog: { title: 'Régate des airs', text: 'Réussis des niveaux\net gagne des cadeaux !' },
  theater_event_dialog: {
    title: 'Théâtre',
    text: 'Réussis 5 niveaux de suite\net gagne un cadeau !',
    button: 'Jouer',
  },
  get_stars_reward_dialog: { increase_reward: 'Ajouter 20 au cadeau' },
  collection_dialog: {
    assemble_collection: 'Complète ta collection\net gagne des prix !',
    collection_complete: 'Collection complète !',
  },
  shop: {
    ads_off: 'Sans pub',
    tags: {
      tourist_pack: 'Pack touriste',
      safe_travel: 'Bon voyage !',
      super_set: 'Super pack',
      travel_kit: 'Kit de voyage',
      mega_set: 'Méga pack',
      all_inclusive: 'Tout compris',
    },
    badges: { hit: 'TOP !', bargain: 'Malin !', best: 'N° 1 !' },
  },
  newbie_pack: { title: 'Offre spéciale', discount: 'Save', last_chance: 'Dernière chance !' },
  first_purchase_gift: {
    ribbon: 'Un cadeau au premier achat !',
    ribbon_ads_off: 'Un achat, et plus de pub !',
    caption: 'Premier achat !',
    no_more_ads: 'Adieu la pub !',
  },
  rewards: {
    money: {
      zero: '0 pièce',
      one: '%{count} pièce',
      few: '%{count} pièces',
      many: '%{count} pièces',
      other: '%{count} pièces',
    },
    unlimited_lives: 'Vies illimitées',
    ingame_booster: 'Booster « %{booster} »',
    startup_booster: 'Booster « %{booster} »',
  },
  gacha: {
    note: 'Reviens chaque jour pour un tour gratuit !',
    note_vertical: 'Reviens chaque jour\npour un tour gratuit !',
    win_level_note: 'Réussis le niveau %{level} pour tourner la roue !',
    win_level_note_vertical: 'Réussis le niveau %{level}\npour tourner la roue !',
    advertising_note: 'Une petite vidéo, et la roue tourne encore',
    advertising_note_vertical: 'Une petite vidéo,\net la roue tourne encore',
    button_spin: 'Tourner',
  },
  reward_for_return: {
    title: 'Te revoilà !',
    text: 'Reste avec nous !',
    button: 'Merci !',
    day_1: 'Toute une journée sans jouer ? Reviens, nous t’offrons 6 heures de vies illimitées !',
    day_7:
      'Tu nous as manqué toute la semaine ! Un cadeau t’attend dans le jeu : 6 heures de vies illimitées !',
    day_14:
      'Envie d’un super cadeau de Tidewend ? Lance le jeu et reçois 6 heures de vies illimitées et quelques marteaux !',
    day_28: 'Linnet et son chaton ont un merveilleux cadeau pour toi ! Reviens dans le jeu le chercher !',
  },
  daily_reward_dialog: {
    title: 'Cadeau du jour',
    play_every_day: 'Chaque jour, un cadeau t’attend !',
    play_every_day_vertical: 'Chaque jour,\nun cadeau t’attend !',
    select_and_open: 'Choisis et ouvre !',
    increase_reward: 'Ajouter 20 au cadeau',
    hooray: 'Hourra, un cadeau !',
    button: 'Prendre',
  },
  black_friday_sale_dialog: { sale: 'promo' },
  new_year_sale_dialog: { caption: 'Soldes d’hiver', sale: 'SUPER\nsoldes !' },
  no_ads_dialog: {
    caption: 'Sans pub',
    text: 'Les vidéos à cadeaux\nrestent là pour toi !',
    text_vertical: 'Les vidéos à cadeaux\nrestent là pour toi !',
  },
  piggy_bank_dialog: {
    caption_empty: 'Réussis des niveaux, remplis-la !',
    caption: 'Casse la tirelire\net prends les pièces !',
    last_chance: 'Dernière chance\nde casser la tirelire !',
    enlarge_capacity: 'Agrandis la tirelire de {coin} %{amount}',
    watch: 'Vidéo',
    smash: 'Casser',
  },
  progressive_reward: {
    header_mobile: 'Écris à un ami cher\net reçois un cadeau !',
    header_vertical: 'Écris à un ami cher\net reçois un cadeau !',
    description_mobile: 'Ton cadeau est déjà en route',
    description_vertical: 'Ton cadeau\nest déjà en route',
    button_deliver: 'Envoyer',
    header_get: 'Prends ton cadeau !',
  },
  data: {
    boosters: {
      ingame: {
        hammer: { name: 'Marteau', description: 'Détruit un objet\ndu plateau.' },
        balloon: { name: 'Bombe', description: 'Explose et détruit\nun carré de 3x3.' },
        crossed_arrows: { name: 'Éclair croisé', description: 'Détruit une colonne\net une rangée.' },
        crystal: { name: 'Étoile arc-en-ciel', description: 'Détruit tous les objets\nd’une couleur.' },
      },
      startup: {
        arrows: {
          name: 'Bombe et flèche',
          description: 'Pose une bombe\net une flèche verticale\nau début du niveau.',
        },
        balloon: { name: 'Bombes', description: 'Pose deux bombes\nau début\ndu niveau.' },
        crystal: {
          name: 'Cristaux arc-en-ciel',
          description: 'Pose deux cristaux\narc-en-ciel\nau début du niveau.',
        },
      },
    },
    credit_packages: {
      lives: '%{count} heures de vies illimitées dans Tidewend',
      coins: '+%{amount} pièces dans Tidewend',
      coins_boosters: '+%{amount} pièces et des boosters dans Tidewend',
      coins_boosters_lives: '+%{amount} pièces, des boosters et des vies dans Tidewend',
      ads_off: 'Plus aucune pub imposée dans le jeu',
      piggy_bank: 'Tirelire',
    },
    locations: {
      1: 'Paris',
      2: 'Égypte',
      3: 'Rome',
      4: 'Athènes',
      5: 'Chine',
      6: 'Japon',
      7: 'Niagara',
      8: 'New York',
      9: 'Inde',
      10: 'Las Vegas',
      11: 'Pérou',
      12: 'Moscou',
      13: 'Amazonie',
      14: 'Londres',
      15: 'Maroc',
      16: 'Rio de Janeiro',
      17: 'Sydney',
      18: 'Île de Pâques',
      19: 'Alpes',
      20: 'Caraïbes',
      21: 'Istanbul',
      22: 'Stonehenge',
      23: 'Cuba',
      24: 'Grand Canyon',
      25: 'Abou Dhabi',
      26: 'Venise',
      27: 'Maldives',
      28: 'Irlande',
      29: 'Espagne',
      halloween: 'Halloween',
      new_year: 'Nouvel An',
      valentines_day: 'Saint-Valentin',
      march_eight: 'Voilà le printemps !',
      theater: 'Théâtre',
    },
    sales: {
      april_sale_2018: {
        name: 'Prix tout frais',
        description: 'Ce sont les soldes !\nNe rate pas notre offre :\ntout est à -50 % !\n',
      },
      may_sale_2018: {
        name: 'L’été arrive',
        description:
          'Les beaux jours approchent,\net Tidewend chauffe déjà les prix :\ndeux fois plus pour le même prix !\n',
      },
      june_sale_2018: {
        name: 'Soldes d’été',
        description: 'C’est la plus belle saison !\nNe rate pas l’offre de l’été :\ntout est à -50 % !\n',
      },
      july_sale_2018: {
        name: 'Offres brûlantes',
        description: 'L’offre la plus chaude de l’été :\ndeux fois plus pour le même prix !\n',
      },
      august_sale_2018: {
        name: 'Fête des moissons',
        description: 'La fin de l’été\nest la saison des récoltes.\nSers-toi : tout est à -50 % !\n',
      },
      september_sale_2018: {
        name: 'Les prix tombent',
        description:
          'L’automne est là,\net les prix tombent comme des feuilles !\nVite, deux fois plus\npour le même prix !\n',
      },
      halloween_sale_2018: {
        name: 'Halloween',
        description: 'Des prix bas à faire peur :\ntout est à -50 % !\n',
      },
      black_friday_sale: {
        name: 'Black Friday',
        description: 'Ne rate pas cette belle affaire :\ndeux fois plus\npour le même prix !\n',
      },
      christmas_sale_2018: {
        name: 'Joyeuses fêtes !',
        description:
          'Les fêtes battent leur plein !\nTout est à moitié prix :\nréussis des niveaux et joue avec tes amis !\n',
      },
      new_year_sale_2019: {
        name: 'Joyeuses fêtes !',
        description:
          'Dehors il gèle, ici c’est tout chaud !\nNotre offre douillette :\ndeux fois plus pour le même prix !\n',
      },
      february_sale_2019: {
        name: 'Saint-Valentin',
        description: 'Une offre pour ceux que nous aimons :\ntout est à -50 % !\n',
      },
      march_sale_2019: {
        name: 'Début du printemps',
        description: 'Le printemps arrive !\nFaisons fondre la neige :\ndeux fois plus pour le même prix !\n',
      },
    },
  },
  ask_friends: {
    tabs: { game: 'Amis dans le jeu' },
    select_all: 'Tout choisir',
    send: 'Envoyer',
    ask_live: { title: 'Demande des vies à tes amis' },
    invite: { title: 'Invite tes amis' },
    send_live: { title: 'Envoie des vies à tes amis' },
    search_placeholder: 'Chercher',
  },
  overtaken_by_points: {
    caption: 'Hourra !',
    title: { female: 'Tu as battu le record d’un ami !', male: 'Tu as battu le record d’un ami !' },
    support_friend: 'Console ton ami',
    send: 'Envoyer une vie',
    send_live_text: {
      bonus: {
        female:
          'J’ai battu ton score au niveau bonus %{level} de l’étape « %{episode} » ! Voici une vie, essaie de faire mieux !',
        male: 'J’ai battu ton score au niveau bonus %{level} de l’étape « %{episode} » ! Voici une vie, essaie de faire mieux !',
      },
      event: {
        female:
          'J’ai battu ton score au niveau %{level} de l’étape « %{episode} » ! Voici une vie, feras-tu mieux que moi ?',
        male: 'J’ai battu ton score au niveau %{level} de l’étape « %{episode} » ! Voici une vie, feras-tu mieux que moi ?',
      },
      normal: {
        female: 'J’ai battu ton score au niveau %{level} ! Voici une vie, essaie de faire mieux !',
        male: 'J’ai battu ton score au niveau %{level} ! Voici une vie, essaie de faire mieux !',
      },
    },
  },
  overtaken_by_level: {
    caption: 'Hourra !',
    title: {
      female: 'Tu as dépassé un ami\nsur la route !',
      male: 'Tu as dépassé un ami\nsur la route !',
    },
    support_friend: 'Console ton ami',
    send: 'Envoyer une vie',
    level: 'Niveau %{level}',
    send_live_text: {
      female: 'J’ai réussi le niveau %{level}, me voilà devant toi ! Voici une vie, essaie de me rattraper !',
      male: 'J’ai réussi le niveau %{level}, me voilà devant toi ! Voici une vie, essaie de me rattraper !',
    },
  },
  friends_bonus: {
    title: 'Bonus d’amis',
    status: {
      zero: 'Encore aucun ami en jeu',
      one: '%{count} ami joue déjà',
      few: '%{count} amis jouent déjà',
      many: '%{count} amis jouent déjà',
      other: '%{count} amis jouent déjà',
    },
    text: 'Plus tes amis sont nombreux,\nplus on s’amuse !\nTous les 5 amis qui se mettent à jouer,\nun cadeau est pour toi !',
    collect: 'Prendre',
    invite: 'Inviter',
    rewards: 'Tu as reçu ton cadeau :\n%{reward}',
  },
  inbox: {
    title: 'Courrier',
    invite_friends: 'Inviter des amis',
    invite_more_friends: 'Invite tes amis, ils t’enverront des vies gratuites !',
    empty: 'Pas de courrier.',
    send: 'Envoyer',
    accept: 'Accepter',
    more: 'Voir',
    hide: 'Masquer',
    help: 'Aider',
    admin_message: 'Un mot de l’équipe du jeu :',
    request_text: {
      female: {
        ask_live: {
          zero: '%{name} te demande une vie',
          one: '%{name} et un autre ami te demandent une vie',
          few: '%{name} et %{count} autres amis te demandent une vie',
          many: '%{name} et %{count} autres amis te demandent une vie',
          other: '%{name} et %{count} autres amis te demandent une vie',
        },
        send_live: {
          zero: '%{name} t’a envoyé une vie',
          one: '%{name} et un autre ami t’ont envoyé une vie',
          few: '%{name} et %{count} autres amis t’ont envoyé une vie',
          many: '%{name} et %{count} autres amis t’ont envoyé une vie',
          other: '%{name} et %{count} autres amis t’ont envoyé une vie',
        },
        ask_ticket: {
          zero: '%{name} te demande un billet',
          one: '%{name} et un autre ami te demandent un billet',
          few: '%{name} et %{count} autres amis te demandent un billet',
          many: '%{name} et %{count} autres amis te demandent un billet',
          other: '%{name} et %{count} autres amis te demandent un billet',
        },
      },
      male: {
        ask_live: {
          zero: '%{name} te demande une vie',
          one: '%{name} et un autre ami te demandent une vie',
          few: '%{name} et %{count} autres amis te demandent une vie',
          many: '%{name} et %{count} autres amis te demandent une vie',
          other: '%{name} et %{count} autres amis te demandent une vie',
        },
        send_live: {
          zero: '%{name} t’a envoyé une vie',
          one: '%{name} et un autre ami t’ont envoyé une vie',
          few: '%{name} et %{count} autres amis t’ont envoyé une vie',
          many: '%{name} et %{count} autres amis t’ont envoyé une vie',
          other: '%{name} et %{count} autres amis t’ont envoyé une vie',
        },
        ask_ticket: {
          zero: '%{name} te demande un billet',
          one: '%{name} et un autre ami te demandent un billet',
          few: '%{name} et %{count} autres amis te demandent un billet',
          many: '%{name} et %{count} autres amis te demandent un billet',
          other: '%{name} et %{count} autres amis te demandent un billet',
        },
      },
    },
    friend_message: {
      female: {
        zero: '%{name} s’est lancée dans Tidewend !',
        one: '%{name} et un autre ami jouent à Tidewend !',
        few: '%{name} et %{count} autres amis jouent à Tidewend !',
        many: '%{name} et %{count} autres amis jouent à Tidewend !',
        other: '%{name} et %{count} autres amis jouent à Tidewend !',
      },
      male: {
        zero: '%{name} s’est lancé dans Tidewend !',
        one: '%{name} et un autre ami jouent à Tidewend !',
        few: '%{name} et %{count} autres amis jouent à Tidewend !',
        many: '%{name} et %{count} autres amis jouent à Tidewend !',
        other: '%{name} et %{count} autres amis jouent à Tidewend !',
      },
    },
  },
  requests: {
    invite: {
      title: 'Invite tes amis',
      message: 'Jouons ensemble à Tidewend ! C’est un match 3 qui fait voyager !',
    },
    ask_live: {
      title: 'Demande de l’aide à tes amis',
      message: 'Peux-tu m’envoyer une vie ? J’ai hâte de reprendre la route !',
    },
    send_live: { title: 'Aide tes amis', message: 'Voici une vie pour toi ! Voyageons ensemble !' },
  },
  notifications: {
    reward_for_return: {
      1: {
        title: 'Tu nous manques !',
        text: 'Toute une journée sans jouer ! Reviens, nous t’offrons 6 heures de vies illimitées !',
      },
      7: {
        title: 'Tu nous manques beaucoup !',
        text: 'Une semaine sans te voir ! Un cadeau t’attend : 6 heures de vies illimitées !',
      },
      14: {
        title: 'Quelque chose rien que pour toi',
        text: 'Envie d’un super cadeau de Tidewend ? Lance le jeu et reçois 6 heures de vies illimitées et quelques marteaux !',
      },
      28: {
        title: 'Joue et voyage dès maintenant !',
        text: 'Linnet et son chaton ont un merveilleux cadeau pour toi ! Reviens dans le jeu le chercher !',
      },
    },
    lives_restored: {
      1: { title: 'Paris t’attend !', text: 'Tes vies sont au complet, en route ! ❤️' },
      2: { title: 'L’Égypte t’attend !', text: 'Tes vies sont au complet, en route ! ❤️' },
      other: { title: 'On repart ?', text: 'Tes vies sont au complet, en route ! ❤️' },
    },
    collection: {
      title: 'Joue et voyage !',
      text: 'Réussis tous les niveaux d’une étape pour gagner des souvenirs ! Crée ta propre collection !',
    },
    selfie: {
      title: 'Souris, c’est pour la photo !',
      text: 'Au dernier niveau de chaque étape, un selfie t’attend ! Fais une photo dans chaque pays !',
    },
    facts: {
      title: 'Tiens, tiens...',
      text: 'Certains niveaux cachent des anecdotes sur le pays que tu visites. De quoi t’étonner !',
    },
    bonus_levels: {
      title: 'Des bonus !',
      text: 'Réussis les niveaux bonus et gagne des cadeaux ! Chaque étape en a 6 : ils sont corsés, mais ils en valent la peine !',
    },
    air_regatta: {
      title: 'Régate des airs !',
      text: 'Un nouvel événement commence ! Réussis 12 niveaux et gagne des cadeaux uniques. Vite, le temps file !',
    },
    theater: {
      title: 'Le théâtre t’attend !',
      text: 'Le spectacle commence ! Réussis 5 niveaux et gagne un cadeau unique !',
    },
  },
  fact: facts,
};
