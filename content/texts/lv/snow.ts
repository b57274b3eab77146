/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Bērnu ir tik daudz! Vai tev ir dāvanas manām kamanām?',
  'CustomersWindow.Text.xmgnome': 'Atnes man šo, un dabūsi jaunu detaļu!',
  'CustomersWindow.Text.xmplane': 'Trūkst vienas detaļas. To uztaisīs gnoms!',
  'CustomersWindow.Text.xmlamberjack': 'Iedod man kaut ko jauku, un es tev sazāģēšu dēļus!',
  'CustomersWindow.Text.xmbridge': 'Dēļi un dāvanas būvniekiem. Tad tilts augs!',

  'Tutorial.story_xmcookie_0.step1':
    'Jo tālāk tiksi, jo vairāk monētu un enerģijas atvedīsi mājās! Šīs kastes ir pilnas rotaļlietu. Sūti strādnieku!',
  'Tutorial.story_xmcookie_0.step2': 'No trim formiņām būs piparkūku vīriņš. Apvieno tās!',
  'Tutorial.story_xmcookie_1.step1': 'Četras nūjiņas! Aizpūt šos sniega mākoņus.',

  'Quest.find.title': 'Atrodi: %{name}',

  'moneyFogXmas1.name': 'Kakao stūrītis',
  'moneyFogXmas2.name': 'Piku kalns',
  'moneyFogXmas3.name': 'Siltais mūrītis',
  'moneyFogXmas4.name': 'Zvārguļu rags',
  'moneyFogXmas5.name': 'Sveču sala',
  'moneyFogXmas6.name': 'Slidotāju dīķis',
  'moneyFogXmas7.name': 'Dūraiņu klints',
  'moneyFogXmas8.name': 'Ziemeļblāzma',
  'moneyFogXmas9.name': 'Cukura virsotne',
  'moneyFogXmas10.name': 'Kanēļa līcis',
  'moneyFogXmas11.name': 'Laternu sala',
  'moneyFogXmas12.name': 'Sniega karalienes dārzs',
  'factory2FogXmas.name': 'Rūdolfa stallis',
};
