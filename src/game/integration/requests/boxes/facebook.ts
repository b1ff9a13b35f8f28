/** Facebook's request box. It doesn't report when the player closes it, so the next request simply replaces it. */
import { hostPage } from '../../../platform/host_page';
import { t } from '../../../platform/i18n';
import type { RequestKey } from '../../../platform/services/requests';
import type { UserId } from '../../../transport/server/answers';
import { networkPage } from '../../network_pages';
import { onRequestSuccess } from '../outcomes';
import type { RequestBox } from './box';

/** The box shows a life on its way to or from the friend. */
const lifeActions: { readonly [Key in RequestKey]?: string } = { ask_live: 'askfor', send_live: 'send' };

export const facebook: RequestBox = {
  open({ receiver, key, message }) {
    const life = hostPage().opengraph?.life;
    const action = lifeActions[key];
    const options = {
      title: t(`requests.${key}.title`),
      message,
      method: 'apprequests',
      to: [receiver],
      data: { type: key },
      ...(life && action ? { action_type: action, object_id: life } : {}),
    };
    networkPage('FB').ui(options, (answer) => {
      if (answer?.to) onRequestSuccess([receiver, key, answer.request as UserId]);
    });
  },
};
