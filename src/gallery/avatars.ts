import { Avatar } from '../framework/ui/Avatar.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/** On the web, as those of networks are. */
const RENEWED = new URL('./renewed.png?no-inline', import.meta.url).href;
const MOVING = `${new URL('./moving.gif', import.meta.url)}#.gif`;

/** Players without and with pictures, one that moves, and one whose address has expired: the network knows the new one. */
export const section: GallerySection = {
  name: 'avatars',
  async build(stage) {
    await loadBundles(['avatars']);
    const { social } = mirvane;
    mirvane.social = Object.assign(Object.create(social), {
      aboutUser: (id: string, callback: (user: object) => void) =>
        callback({ id, picture: { data: { url: RENEWED } } }),
    });
    stage.addCleaner(() => Object.assign(mirvane, { social }));
    const avatars = [
      Avatar.create(undefined, true),
      Avatar.create(undefined),
      Avatar.create({ avatar: '#avatars/face_3.png' }),
      Avatar.create({ avatar: MOVING }),
      Avatar.create({ id: '7', avatar: new URL('./expired.png', location.href).href }),
    ];
    const row = stage.addChild(Layout.create(avatars, { margin: 40 }));
    row.setPosition(stage.width / 2, stage.height / 2);
  },
};
