/** Who lives in the village in the snow, and what is learnt there. */
export const texts: Record<string, string> = {
  'CustomersWindow.Text.xmrudolf': '¡Son tantos niños! ¿Tienes regalos para mi trineo?',
  'CustomersWindow.Text.xmgnome': '¡Tráeme esto y tendrás una pieza nueva!',
  'CustomersWindow.Text.xmplane': 'Falta una pieza. ¡El gnomo puede hacerla!',
  'CustomersWindow.Text.xmlamberjack': '¡Dame algo bonito y te sierro unas tablas!',
  'CustomersWindow.Text.xmbridge': 'Tablas para el puente, regalos para los obreros, ¡y\u00a0a crecer!',

  'Tutorial.story_xmcookie_0.step1':
    '¡Cuanto más lejos llegues, más monedas y energía te llevarás a casa! Estos cajones están llenos de juguetes. ¡Manda al obrero!',
  'Tutorial.story_xmcookie_0.step2': 'Tres moldes hacen un hombrecito de jengibre. ¡Combínalos!',
  'Tutorial.story_xmcookie_1.step1': '¡Cuatro varitas! Despeja estas nubes de nieve.',

  'Quest.find.title': 'Encontrar: %{name}',

  'moneyFogXmas1.name': 'Rincón del Cacao',
  'moneyFogXmas2.name': 'Colina Bola de Nieve',
  'moneyFogXmas3.name': 'La Estufa Caliente',
  'moneyFogXmas4.name': 'Punta Cascabel',
  'moneyFogXmas5.name': 'Isla de las Velas',
  'moneyFogXmas6.name': 'Estanque de Patinar',
  'moneyFogXmas7.name': 'Roca Manopla',
  'moneyFogXmas8.name': 'Aurora Boreal',
  'moneyFogXmas9.name': 'Pico de Azúcar',
  'moneyFogXmas10.name': 'Bahía Canela',
  'moneyFogXmas11.name': 'Isla del Farol',
  'moneyFogXmas12.name': 'Jardín de la Reina de las Nieves',
  'factory2FogXmas.name': 'Establo de Rodolfo',
};
