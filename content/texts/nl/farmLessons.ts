/**
 * Holds the lines of two lessons, one leading from ripe wheat to bread for a hungry king, the
 * other from merged dragons to fruit and wands. Lines follow on: "het" in dragonia2.step4 is the
 * fruit picked in step3.
 */
export const texts = {
  'Factory.info.upgrade': 'Vergroot eerst het gebouw!',
  'Tutorial.farm.step1': 'De tarwe is rijp. Maai maar!',
  'Tutorial.farm.step2': 'Een lege akker? Zaai iets!',
  'Tutorial.farm.step3': 'En nu bakken we brood.',
  'Tutorial.farm.step4': 'Dat ruikt heerlijk! Haal het eruit.',
  'Tutorial.farm.step5': 'De koning heeft honger, en toverstokken.',
  'Tutorial.dragonia2.step1':
    'Hoe verder je komt, hoe meer munten en energie je mee naar huis neemt! Nog een draakje! Combineer ze.',
  'Tutorial.dragonia2.step2': 'Draken zijn dol op fruit. Combineer de zaadjes!',
  'Tutorial.dragonia2.step3': 'Er zit fruit aan: plukken maar!',
  'Tutorial.dragonia2.step4': 'Geef het nu aan de draak.',
  'Tutorial.dragonia2.step5': 'Je krijgt toverstokken van hem. Verjaag de mist!',
};
