/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'There are so many children! Have you got presents for my sleigh?',
  'CustomersWindow.Text.xmgnome': 'Bring me these, and I’ll make you a new part!',
  'CustomersWindow.Text.xmplane': 'There’s a part missing. The gnome can make one!',
  'CustomersWindow.Text.xmlamberjack': 'Give me something nice, and I’ll saw you some planks!',
  'CustomersWindow.Text.xmbridge': 'Planks for the bridge, presents for the builders, and it’ll grow!',

  'Tutorial.story_xmcookie_0.step1':
    'The further you get, the more coins and energy you’ll bring home! These crates are full of toys. Send the worker!',
  'Tutorial.story_xmcookie_0.step2': 'Three cutters make a gingerbread man. Merge them!',
  'Tutorial.story_xmcookie_1.step1': 'Four wands! Blow these clouds of snow away.',

  'Quest.find.title': 'Find: %{name}',

  'moneyFogXmas1.name': 'Cocoa Corner',
  'moneyFogXmas2.name': 'Snowball Hill',
  'moneyFogXmas3.name': 'The Warm Stove',
  'moneyFogXmas4.name': 'Sleigh Bell Point',
  'moneyFogXmas5.name': 'Candle Island',
  'moneyFogXmas6.name': 'Skating Pond',
  'moneyFogXmas7.name': 'Mitten Rock',
  'moneyFogXmas8.name': 'Northern Lights',
  'moneyFogXmas9.name': 'Sugar Peak',
  'moneyFogXmas10.name': 'Cinnamon Bay',
  'moneyFogXmas11.name': 'Lantern Isle',
  'moneyFogXmas12.name': 'The Snow Queen’s Garden',
  'factory2FogXmas.name': 'Rudolf’s Stable',
};
