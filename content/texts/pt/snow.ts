/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'São tantas crianças! Tem presentes para o meu trenó?',
  'CustomersWindow.Text.xmgnome': 'Traga isto para mim e ganhe uma peça nova!',
  'CustomersWindow.Text.xmplane': 'Falta uma peça. O gnomo sabe fazer!',
  'CustomersWindow.Text.xmlamberjack': 'Um agrado para mim, e eu serro tábuas para você!',
  'CustomersWindow.Text.xmbridge': 'Tábuas para a ponte, presentes para quem constrói, e ela cresce!',

  'Tutorial.story_xmcookie_0.step1':
    'Quanto mais longe você for, mais moedas e energia vai levar para casa! Estas caixas estão cheias de brinquedos. Mande o trabalhador!',
  'Tutorial.story_xmcookie_0.step2': 'Três cortadores dão um boneco de gengibre. Junte todos!',
  'Tutorial.story_xmcookie_1.step1': 'Quatro varinhas! Sopre estas nuvens de neve para longe.',

  'Quest.find.title': 'Encontre: %{name}',

  'moneyFogXmas1.name': 'Cantinho do Chocolate',
  'moneyFogXmas2.name': 'Colina Bola de Neve',
  'moneyFogXmas3.name': 'O Fogão Quentinho',
  'moneyFogXmas4.name': 'Ponta dos Guizos',
  'moneyFogXmas5.name': 'Ilha das Velas',
  'moneyFogXmas6.name': 'Lago dos Patins',
  'moneyFogXmas7.name': 'Rochedo da Luva',
  'moneyFogXmas8.name': 'Aurora Boreal',
  'moneyFogXmas9.name': 'Pico do Açúcar',
  'moneyFogXmas10.name': 'Baía da Canela',
  'moneyFogXmas11.name': 'Ilhota da Lanterna',
  'moneyFogXmas12.name': 'Jardim da Rainha da Neve',
  'factory2FogXmas.name': 'Estábulo do Rodolfo',
};
