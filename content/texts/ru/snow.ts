/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': 'Детей так много! Есть у вас подарки для моих саней?',
  'CustomersWindow.Text.xmgnome': 'Принесите мне вот это\u00a0— и новая деталь ваша!',
  'CustomersWindow.Text.xmplane': 'Не хватает детали. Её сделает гном!',
  'CustomersWindow.Text.xmlamberjack': 'С вас что-нибудь приятное, с меня\u00a0— доски!',
  'CustomersWindow.Text.xmbridge': 'Доски да подарки строителям\u00a0— и мост растёт!',

  'Tutorial.story_xmcookie_0.step1':
    'Чем дальше вы зайдёте, тем больше монет и энергии привезёте домой! В этих ящиках полно игрушек. Отправьте рабочего!',
  'Tutorial.story_xmcookie_0.step2': 'Три формочки\u00a0— пряничный человечек. Соедините!',
  'Tutorial.story_xmcookie_1.step1': 'Четыре палочки! Сдуйте эти снежные тучи.',

  'Quest.find.title': 'Поиск: %{name}',

  'moneyFogXmas1.name': 'Уголок какао',
  'moneyFogXmas2.name': 'Холм снежков',
  'moneyFogXmas3.name': 'Тёплая печка',
  'moneyFogXmas4.name': 'Мыс бубенцов',
  'moneyFogXmas5.name': 'Остров свечей',
  'moneyFogXmas6.name': 'Пруд-каток',
  'moneyFogXmas7.name': 'Скала варежек',
  'moneyFogXmas8.name': 'Северное сияние',
  'moneyFogXmas9.name': 'Сахарный пик',
  'moneyFogXmas10.name': 'Коричная бухта',
  'moneyFogXmas11.name': 'Остров фонарей',
  'moneyFogXmas12.name': 'Сад Снежной королевы',
  'factory2FogXmas.name': 'Конюшня Рудольфа',
};
