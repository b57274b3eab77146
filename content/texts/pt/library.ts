/** The collection, and what makes the player want to meet its heroes. */
export const texts = {
  'UnitLibraryIcon.level': 'Nível %{level}',
  'UnitLibraryIcon.level.max': 'Nível %{level} (máx.)',
  'Units.unknownHero.title': 'Quem será?',
  'Units.unknownHero.details':
    'Tem alguém a caminho da ilha. Junte o que os outros deixaram para trás, e vocês vão se conhecer.',

  'Units.dwarf.describe':
    'Ela chegou antes da névoa e não apagou o fogão nem por um dia. Dê a ela um gorro só dela, e ela divide as receitas.',
  'Units.king.describe':
    'O reino dele era pequeno; a coroa, não. Procura uma ilha que precise de um rei, ou pelo menos alguém que ria das piadas dele.',
  'Units.bear.describe':
    'Ela segue as abelhas, as abelhas seguem as flores, e as flores crescem aqui. Deixe um pote de mel aberto, e ela fica para sempre.',
  'Units.elf.describe':
    'Toca tão baixinho que as sementes acordam para ouvir. Ninguém a viu chegar: só há música e, de repente, flores por toda parte.',
  'Units.warlock.describe':
    'Transforma um sapo em príncipe e de volta em sapo antes do café. Só não consegue achar o chapéu, a varinha e o livro no mesmo dia.',
  'Units.troll.describe':
    'Ele guarda uma ponte que caiu há cem anos. Dê uma nova a ele, e você vai ver com que delicadeza um troll segura uma mão.',
  'Units.knight.describe':
    'Lutou com nove dragões e manda um cartão de Natal para cada um. Agora precisa de um castelo com um bom estábulo.',
  'Units.hunter.describe':
    'Lê pegadas como os outros leem o jornal e sabe quem comeu suas maçãs. Nunca conta; mas também vai querer uma.',
  'Units.centaur.describe':
    'Metade dele quer apostar corrida com o vento, a outra metade quer terminar o livro. Nos seus prados cabem as duas.',
  'Units.gnomes.describe':
    'Um tem a ideia, outro tem a escada, e o terceiro diz que nunca vai dar certo. Juntos consertam tudo, menos as próprias brigas.',
  'Units.shark.describe':
    'Veio à praia tomar um sorvete e descobriu que gosta daqui. Não ligue para os dentes: ele só mostra quando está feliz.',
};
