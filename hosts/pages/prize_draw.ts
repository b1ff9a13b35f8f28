/** The texts and the URL included in the promotion "ok_game_friday". */
export const prizeDraw = {
  text_horizontal: 'Соверши покупку и участвуй\nв розыгрыше призов!',
  text_vertical: 'Соверши покупку\nи участвуй\nв розыгрыше призов!',
  url: '/res/terms_and_conditions.html',
} as const;
