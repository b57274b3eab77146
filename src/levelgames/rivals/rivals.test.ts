/*
 * Checks how racers are named and how their cards are ordered. The second test builds a real
 * competition and a real column on a test stage, changes two results, and reads the order back
 * from the heights of the cards. The clock and the stage are moved by hand: the clock for the
 * timer that gathers results, the stage for the moving of the cards.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { playLevels } from '../../../test/levels.ts';
import { makeStage } from '../../../test/stage.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import { Competition } from '../../features/missions/competition/Competition.ts';
import { CompetitionPlayers } from '../../features/missions/competition/CompetitionPlayers.ts';
import { mirvane } from '../../mirvane.ts';
import { firstNameOf } from './competitorLook.ts';
import { TournamentPlayersView } from './TournamentPlayersView.ts';
import { TournamentPlayerView } from './TournamentPlayerView.ts';

afterEach(() => vi.restoreAllMocks());

it('calls everybody by his first name, or by the end of his id', () => {
  // The last competitor has no name, which is reported as an error; the mock keeps the output
  // quiet.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  useTestClock();
  const names = [{ name: 'Ann Lee' }, { name: 'Bo' }, { name: ' x' }, {}].map((own) =>
    firstNameOf({ id: '12345', amount: 0, ...own }),
  );
  expect(names).toEqual(['Ann', 'Bo', ' x', 'Player_345']);
});

it('puts the first one at the top, once for all results that come together', () => {
  playLevels();
  const clock = useTestClock();
  const stage = makeStage();
  Object.assign(mirvane, {
    gameModes: {},
    wideMode: { mode: 1 },
    competitionPlayers: new CompetitionPlayers(),
  });
  // The amounts are 3, 2 and 1, so a leads and c is last of the three; the player joins as a
  // fourth, behind them.
  const players = ['a', 'b', 'c'].map((id, index) => ({ id, name: id, amount: 3 - index, force: 0 }));
  const race = new Competition({ type: 'race', amount: 3, players, algo: { step: [1] } });
  const view = TournamentPlayersView.create(race).addTo(stage.scene, new EventEmitter());
  // Set after addTo, so the first sorting there is not counted. It still catches later ones, as
  // the listener looks the method up when it runs.
  const sort = vi.spyOn(view, 'onChangeResults');
  const read = () => {
    const cards: TournamentPlayerView[] = [];
    view.performRecursive((node) => {
      if (node instanceof TournamentPlayerView) cards.push(node);
    });
    // A greater y is higher up, so the list reads from the top down.
    return cards.sort((a, b) => b.y - a.y).map(({ player }) => (player.player ? 'you' : player.id));
  };
  // The cards have to finish their first move, or their heights would show an order in between.
  stage.frame(0.1, 10);
  expect(read()).toEqual(['a', 'b', 'c', 'you']);
  race.updatePlayerResult(race.player.id, 2);
  race.updatePlayerResult('b', 7);
  // Longer than the 10 milliseconds for which the column gathers results.
  clock.advance(20);
  stage.frame(0.1, 10);
  // b jumps over a, and the player passes c. Two updates have led to a single sorting.
  expect([read(), sort.mock.calls.length]).toEqual([['b', 'a', 'you', 'c'], 1]);
});
