/** What is said differently at the bottom of the sea. */
const sayings = {
  'TravelBook.title.undersea': 'Bottom of the Sea',
  'TravelBook.title.undersea2': 'The Deep',
  'TravelBook.message.keys.undersea': 'Your divers have found wands.',
  'TravelBook.message.keys.undersea2': 'Your divers are hungry.',

  'Units.searuins.stage1.name': 'Sunken Temple',
  'Units.seaworker.stage2.name': 'Coral Pickaxe',
  'Units.seaworker.stage5.name': 'Diving Worker',
  'Units.seaenergy.stage1.name': 'Jolting Jellyfish',
  'Units.seaenergy.stage2.name': 'Bottled Eel',
  'Units.seaenergy.stage3.name': 'Jar of Lightning',

  'Undersea.Fog.clear.notEnoughWands':
    'Wands still needed to free these bubbles: %{wands}. Your divers find them!',
  'Undersea.Battle.notEnoughWands': 'Wands still needed: %{wands}. Your divers find them!',
  'Undersea.RudolfGuideWindow.title': 'The pirate octopus',
  'Undersea.RudolfGuideWindow.description': 'He takes what pirates like, and pays with treasures.',
  'Undersea.RudolfGuideWindow.firstStage': 'Drag anchors, wheels, spyglasses or hooks to him.',
  'Undersea.RudolfGuideWindow.secondStage': 'He’s counting on eight arms. That takes a while.',
  'Undersea.RudolfGuideWindow.thirdStage': 'Take your share of the treasure!',
  'Undersea.ImproverGuideWindow.firstStage': 'Drag something you’ve found to the forge.',
  'Undersea.ImproverGuideWindow.secondStage': 'Let it glow.',
  'Undersea.ImproverGuideWindow.thirdStage': 'Any pirate would envy you!',
  'Undersea.ExpeditionWandsGuideWindow.title': 'Wands under the sea',
  'Undersea.ExpeditionWandsGuideWindow.firstStage': 'Merge a diver’s belongings.',
  'Undersea.ExpeditionWandsGuideWindow.secondStage': 'Tap your divers to take their wands.',
  'Undersea.ExpeditionWandsGuideWindow.thirdStage': 'Let the bubbles rise!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.title': 'The Pearl Festival',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.description': 'Busy hands earn pearls!',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.firstStage': 'Merge, and do jobs that take time.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.secondStage': 'Every pearl moves you up.',
  'Undersea.FeastMissionRulesWindow.ExpeditionFeast.thirdStage': 'The top three get presents!',
  'Undersea.ExpeditionFeastWindow.title': 'Pearl Festival',
  'Undersea.ExpeditionFeastWindow.tooltip.amount': 'Pearls for your work',
  'Undersea.ExpeditionPassRulesWindow.title': 'The coral',
  'Undersea.ExpeditionPassRulesWindow.firstStage': 'Merge crabs, fish and their neighbours.',
  'Undersea.ExpeditionPassRulesWindow.secondStage': 'Tap the stars to collect them.',
  'Undersea.ExpeditionPassRulesWindow.thirdStage': 'Your coral gets a new ornament at every level!',
  'Undersea.PassWindow.moreItemsToolTip.star': 'Collect more stars, and your coral will grow this far',

  'Undersea2.ExpeditionWandsGuideWindow.title': 'Strawberries and wands',
  'Undersea2.ExpeditionWandsGuideWindow.firstStage': 'Merge a diver’s belongings.',
  'Undersea2.ExpeditionWandsGuideWindow.secondStage': 'Feed your divers sea strawberries.',
  'Undersea2.ExpeditionWandsGuideWindow.thirdStage': 'They’ll thank you with wands!',
};

/**
 * Invitations to open the travel book, then the guided first steps of both journeys, numbered from
 * 1: six for `undersea`, five for `undersea2`. Each step counts on the one before. In `undersea`,
 * step 1 makes the diver, step 2 takes her wands and step 3 spends them, so steps can't trade
 * places. Amounts are written out as words, not filled in: “Merge three”, “Four wands”, “Five
 * wands”. If the number on the board changes, the sentence has to be changed by hand.
 */
const lessons = {
  'TravelBookForce.undersea': 'A message in a bottle, from the bottom of the sea! Open the travel book!',
  'TravelBookForce.undersea2': 'Something’s glowing in the deep! Open the travel book, and hold your breath!',
  'Tutorial.undersea.step1':
    'The further you get, the more coins and energy you’ll bring home! Goggles and a snorkel make a diver. Merge three!',
  'Tutorial.undersea.step2': 'There she is! She finds wands down here. Tap her!',
  'Tutorial.undersea.step3': 'Four wands! Enough to let these bubbles rise.',
  'Tutorial.undersea.step4': 'Something’s scuttling about in that dune. Send the worker!',
  'Tutorial.undersea.step5': 'Done! Tap there, and mind the claws.',
  'Tutorial.undersea.step6': 'Out of air already? Fill her tank. This time it’s free!',
  'Tutorial.undersea2.step1':
    'The further you get, the more coins and energy you’ll bring home! Our divers are back! Merge what belongs to the first one.',
  'Tutorial.undersea2.step2': 'They always turn up hungry. Strawberries grow even in the deep: merge them!',
  'Tutorial.undersea2.step3': 'There’s a bush, and it’s ripe! Tap it.',
  'Tutorial.undersea2.step4': 'Drag a strawberry to the diver, and she’ll give you wands!',
  'Tutorial.undersea2.step5': 'Five wands! Let the first bubbles rise.',
};

/**
 * Names of places, numbered 1 to 11 without leading zeros, so sorting the keys as text would put
 * 10 and 11 before 2. The last key follows a pattern of its own and stands outside the count.
 * Having `Undersea` inside the key is what keeps these names apart from those of other journeys:
 * `moneyFogXmas1.name` in `snow.ts` is Cocoa Corner, `moneyFogUndersea1.name` is Oyster Bank, and
 * both can live in one table.
 */
const islands = {
  'moneyFogUndersea1.name': 'Oyster Bank',
  'moneyFogUndersea2.name': 'Mermaid Rock',
  'moneyFogUndersea3.name': 'Pearl Garden',
  'moneyFogUndersea4.name': 'Siren Stage',
  'moneyFogUndersea5.name': 'Starfish Square',
  'moneyFogUndersea6.name': 'The Sunken Bell',
  'moneyFogUndersea7.name': 'Coral Crown',
  'moneyFogUndersea8.name': 'Amber Hollow',
  'moneyFogUndersea9.name': 'Whale Song Reef',
  'moneyFogUndersea10.name': 'Lost Cargo',
  'moneyFogUndersea11.name': 'The Captain’s Cache',
  'factory2FogUndersea.name': 'Buccaneer Bank',
};

/**
 * Joins the three groups into one flat table. If two groups held the same key, the later one would
 * win without a word from the compiler: a name in `islands` would replace one in `sayings`. No key
 * is shared now, so the order makes no difference. The annotation lets in plain strings only; a
 * list of variants, as `villages.ts` allows, would not compile here. It also hides the exact keys,
 * so a misspelt one is not caught by the type. Only `sayings` has a placeholder, `%{wands}`.
 */
export const texts: Record<string, string> = { ...sayings, ...lessons, ...islands };
