import { itKnowsPlayers, type NetworkOnTrial, type Visitor } from '../../test/networks.ts';
import { type FacebookReply, page } from '../boot/platform/kits.ts';

const facebook: NetworkOnTrial = {
  source: 'facebook',
  objects: ['FB', 'fbAsyncInit'],
  id: '7',
  token: 'secret',
  bring(visitor, tell) {
    const sessionOf = ({ id, token }: Visitor): FacebookReply => ({
      status: 'connected',
      authResponse: { userID: id, accessToken: token },
    });
    page.FB = {
      init() {},
      getLoginStatus: (answer) =>
        tell(() => answer(visitor.isKnown ? sessionOf(visitor) : { status: 'unknown' })),
      login(answer) {
        if (visitor.answer === 'accept') answer(sessionOf(visitor));
        else answer(visitor.answer === 'fail' ? { error_code: 190 } : { status: 'unknown' });
      },
      ui() {},
      api: (_path, _method, _parameters, answer) => answer({ id: visitor.id, name: visitor.name }),
    };
  },
};

itKnowsPlayers('Facebook in a browser', facebook);
