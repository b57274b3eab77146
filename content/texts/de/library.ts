/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Level %{level}',
  'UnitLibraryIcon.level.max': 'Level %{level} (max.)',
  'Units.unknownHero.title': 'Wer das wohl ist?',
  'Units.unknownHero.details':
    'Jemand ist unterwegs zur Insel. Verbinde, was die anderen liegen gelassen haben, dann begegnet ihr euch.',

  'Units.dwarf.describe':
    'Sie war schon vor dem Nebel hier und hat die ganze Zeit einfach weitergekocht. Bring ihr eine eigene Mütze, dann verrät sie ihre Rezepte.',
  'Units.king.describe':
    'Sein Reich war klein, seine Krone ist es nicht. Er sucht eine Insel, die einen König braucht, oder wenigstens jemanden, der über seine Witze lacht.',
  'Units.bear.describe':
    'Sie folgt den Bienen, die Bienen folgen den Blumen, und die Blumen wachsen hier. Lass ein Honigglas offen stehen, dann bleibt sie für immer.',
  'Units.elf.describe':
    'Sie spielt so leise, dass die Samen aufwachen, um zuzuhören. Niemand hat sie kommen sehen; da ist nur Musik, und plötzlich blüht es überall.',
  'Units.warlock.describe':
    'Noch vor dem Frühstück verwandelt er einen Frosch in einen Prinzen und wieder zurück. Nur Hut, Zauberstab und Buch am selben Tag zu finden, das schafft er nicht.',
  'Units.troll.describe':
    'Er bewacht eine Brücke, die vor hundert Jahren eingestürzt ist. Gib ihm eine neue, und du wirst sehen, wie sanft er eine Hand halten kann.',
  'Units.knight.describe':
    'Er hat mit neun Drachen gekämpft und schickt jedem von ihnen zu Weihnachten eine Karte. Jetzt braucht er eine Burg mit gutem Stall.',
  'Units.hunter.describe':
    'Er liest Spuren wie andere die Zeitung und weiß, wer deine Äpfel gegessen hat. Er verrät es nie; aber einen Apfel will er dann auch.',
  'Units.centaur.describe':
    'Die eine Hälfte von ihm will mit dem Wind um die Wette laufen, die andere will ihr Buch zu Ende lesen. Auf deinen Wiesen ginge beides.',
  'Units.gnomes.describe':
    'Einer hat eine Idee, einer hat eine Leiter, und einer sagt, dass das nie etwas wird. Zusammen flicken sie alles, nur ihren Streit nicht.',
  'Units.shark.describe':
    'Er kam nur für ein Eis an Land und merkte, dass es ihm hier gefällt. Keine Angst vor den Zähnen: Die zeigt er nur, wenn er sich freut.',
};
