/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Quanti bambini! Hai dei regali per la mia slitta?',
  'CustomersWindow.Text.xmgnome': 'Portami queste cose, e avrai un pezzo nuovo!',
  'CustomersWindow.Text.xmplane': 'Manca un pezzo. Ci pensa lo gnomo!',
  'CustomersWindow.Text.xmlamberjack': 'Dammi qualcosa di bello, e io ti sego delle assi!',
  'CustomersWindow.Text.xmbridge': 'Con assi e regali per i costruttori, il ponte cresce!',

  'Tutorial.story_xmcookie_0.step1':
    'Più vai lontano, più monete ed energia porterai a casa! Queste casse sono piene di giocattoli. Manda l’operaio!',
  'Tutorial.story_xmcookie_0.step2': 'Tre formine fanno un omino di pan di zenzero. Uniscile!',
  'Tutorial.story_xmcookie_1.step1': 'Quattro bacchette! Soffia via queste nuvole di neve.',

  'Quest.find.title': 'Trova: %{name}',

  'moneyFogXmas1.name': 'Angolo del cacao',
  'moneyFogXmas2.name': 'Colle Palla di neve',
  'moneyFogXmas3.name': 'La stufa calda',
  'moneyFogXmas4.name': 'Punta dei sonagli',
  'moneyFogXmas5.name': 'Isola delle candele',
  'moneyFogXmas6.name': 'Stagno dei pattini',
  'moneyFogXmas7.name': 'Rocca della muffola',
  'moneyFogXmas8.name': 'Aurora boreale',
  'moneyFogXmas9.name': 'Picco di zucchero',
  'moneyFogXmas10.name': 'Baia della cannella',
  'moneyFogXmas11.name': 'Isola delle lanterne',
  'moneyFogXmas12.name': 'Giardino delle nevi',
  'factory2FogXmas.name': 'Stalla di Rudolph',
};
