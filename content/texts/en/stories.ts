/*
 * Holds the islanders' short conversations and hands them, as one table, to `storyTexts`, whose
 * result is what the module exports. Each key names one conversation, and its array is the talk in
 * speaking order, from two lines (`hlfranky_0`) to four (`king_3`). A line often answers the one
 * before it, so the order within an array carries meaning, while the order of the conversations
 * does not. The speakers are kept apart from the words, so a line added, dropped or moved here has
 * to be matched there, or the words end up in the wrong mouth.
 */
import { storyTexts } from '../sayings.ts';

/**
 * What the islanders say when something new comes to the island: the speaker of each line stands in
 * `content/data/unitStories.ts`.
 */
const stories = {
  dwarf_1: [
    'Phew! Three caps, one head. Thank you for putting me together!',
    'Hazel! We thought the fog had swallowed you.',
    'It tried. But fog can’t stand fresh bread. Find me some wheat, and I’ll show you!',
  ],

  // Castles that somebody has begun.
  wood_8: [
    'See those beams? My grandfather started this castle. Then came lunch.',
    'That was sixty years ago, Barnaby.',
    'It was a good lunch. Bring me the finest halls you can merge, and we’ll finish it!',
  ],
  stone_9: [
    'A stone castle! It just needs walls. And a roof. And a door.',
    'So it’s a field.',
    'A field with a future! Merge me some keeps, and watch it grow.',
  ],
  wagon_9: [
    'A castle on wheels? Where’s it going?',
    'Nowhere, until somebody builds the castle.',
    'Then hurry! I’ve already packed my spoon.',
  ],
  bamboo_9: [
    'This bamboo grows faster than I can build.',
    'Then sit down and wait.',
    'I did. Now my chair’s on the third floor. Let’s make it a palace!',
  ],
  sapphire_10: [
    'Who leaves a sapphire castle half finished?',
    'Somebody who wanted to count the sapphires first.',
    'We’ll build first and count later. Deal?',
  ],
  snow_10: [
    'Nobody’s ever finished this snow castle.',
    'They all went indoors to get warm.',
    'We won’t. Well, not for long. Bring snow, and plenty of it!',
  ],
  lava_10: [
    'A castle made of lava? Is that safe?',
    'Perfectly. Just don’t lean on anything.',
    'At last, an oven big enough for me! When do we start?',
  ],
  sand_10: [
    'Every castle begins with a bucket of sand.',
    'And ends with the first rain.',
    'Not this one. This one’s getting a doorbell. Help me build it!',
  ],
  asia_10: [
    'They say whoever finishes the Jade Palace will never run out of tea.',
    'Has anybody ever tried?',
    'Nobody with as many lanterns as you.',
  ],

  // Heroes, put together at last.
  king_3: [
    'At last! Do you know how long a king can sit in the fog without cake?',
    'A week?',
    'Eleven minutes. It was dreadful.',
    'Half my island is still in the clouds. Clear it, and there’ll be cake for everybody!',
  ],
  bear_6: [
    'Good morning! Or is it spring? I only lay down for a moment.',
    'You slept through two winters, Berta.',
    'Then I’m hungry enough for three. And I can smell honey behind that fog. Shall we?',
  ],
  elf_6: [
    'I heard you from three hills away. You merge very loudly.',
    'We’re chasing fog. This isn’t a library.',
    'The forest behind it is older than the king’s jokes. Come, I know the way!',
  ],
  warlock_7: [
    'I foresaw that you’d put me together. On a Tuesday, though.',
    'Can you see what’s behind the fog, too?',
    'Naturally. A castle, a troll and my other sock. We’ll need all three!',
  ],
  troll_8: [
    'Grumble hungry. Grumble tired. Grumble mostly misunderstood.',
    'Here, have some bread.',
    'Grumble happy! Grumble knows what the fog hides. Grumble will show you!',
  ],
  knight_10: [
    'Halt! Who goes there? Wait, I can’t see a thing in this helmet.',
    'Friends! We’ve just put your armour together.',
    'So that’s why it fits. Now, show me this fog. I challenge it!',
  ],
  hunter_10: [
    'Shh! I’ve been on this trail for years.',
    'What are you hunting?',
    'Breakfast. It always gets away. But there are strange lights in the fog. Follow me!',
  ],
  centaur_9: [
    'Good day! Do my shoes match? I can’t see the back ones.',
    'All four are splendid.',
    'Then there’s nothing to keep us here. The best meadows lie where the fog is thickest!',
  ],
  gnomes_10: [
    'One! Two! Three! Has anybody seen the little one?',
    'He’s standing on your beard.',
    'All here, then! Show us where it’s foggy. We’ll plant something cheerful there.',
  ],
  shark_10: [
    'Surf’s up! Doctor Finn, at your service. Say aah!',
    'You’re a doctor?',
    'For fish. The moment I arrive, they all feel fine.',
    'There’s more sea behind that fog. Let’s ride!',
  ],

  // Shops and treasure.
  fruitshop_0: [
    'The old fruit stall! I used to borrow apples here.',
    'Borrow? They remember you, Hazel.',
    'Then you go first! Whatever grows on this island, they’ve got the seedlings.',
  ],
  resourceshop_0: [
    'The Builders’ Stall! Everything for people with two left hands.',
    'So they know you, Barnaby.',
    'I’ve got my own shelf! If a castle’s ever short of something, this is the place.',
  ],
  discountshop_0: [
    'Bargains! Is there a nicer word?',
    'Lunch.',
    'Cheap lunch! There’s something new every day, so we’d better look in tomorrow, too.',
  ],
  bank_0: [
    'Hear that clinking? The Island Bank!',
    'Who keeps their money in a cloud?',
    'Somebody who trusts nobody on the ground. Look in now and then: it gathers more than dust.',
  ],
  kraken_0: [
    'The sea’s bubbling! Hazel, did you leave something on the stove?',
    'That’s no soup. That’s a kraken, and it’s after our lunch!',
    'Krakens can’t stand magic. Fetch the wands!',
  ],
  caravanship_0: [
    'A sail! The caravan’s coming by sea this year.',
    'I can smell cinnamon from here. And new boots!',
    'They won’t stay long. Let’s see what they’ve got on board!',
  ],
  fog_fog4_0: [
    'So many twigs! Somebody’s been tidying up.',
    'Wait, don’t merge just three! Merge five, and you’ll get an extra one for nothing.',
    'For nothing? My favourite price!',
  ],

  // In the village in the snow.
  xmcookie_0: [
    'Brr! Cookie cutters in the middle of the snow?',
    'Somebody’s been baking here. And whose toys are these?',
  ],
  xmcookie_1: [
    'He’s walking! He smells of cinnamon! May I bite him?',
    'You may not. He finds wands in the snow. Tap him until his pockets are empty!',
  ],

  // Where snails race.
  seatournament_0: [
    'Welcome to the snail race! Yours is already at the start.',
    'A snail race? So there’s time for lunch.',
    'You’ll find little snails as you work. Merge them, and yours races ahead!',
  ],

  // In the haunted village.
  hlfranky_0: [
    'Who needs bolts this big?',
    'Somebody who keeps losing his head. Hush! What’s that knocking under those graves?',
  ],
  hlfranky_1: [
    'He’s green, he’s huge, and he’s waving at us.',
    'Then wave back! Franky can see wands in the dark. Tap him, and he’ll hand them over.',
  ],
};

/**
 * The conversion runs once, when the module is first loaded, and takes the whole table, so a new
 * conversation needs only a new key above. `stories` has no type annotation, so its own keys stay
 * part of the inferred type and a key written twice is a compile error. Lines are told apart only
 * by their place: in `king_3` the question about cake is at index 0 and the promise to share it at
 * index 3. Put a line in front and all four move on by one. `xmcookie_0` and `xmcookie_1` also
 * appear inside tutorial keys in `snow.ts`, so rename them together.
 */
export const texts = storyTexts(stories);
