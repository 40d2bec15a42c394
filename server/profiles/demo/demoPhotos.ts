import { seedCheckIns } from '../../catalogue/demo/activity';
import { demoItems } from '../../catalogue/demo/demoItems';
import type { World } from '../../world/World';

const MAX_PHOTOS = 8;

/** Returns the image paths of the photos that a demo person took, one in each place that they have visited. */
export const demoPhotos = (world: World, userID: string): string[] =>
  seedCheckIns(world)
    .filter(({ user_id }) => user_id === userID)
    .reverse()
    .flatMap(({ id, venue_id }) => {
      const [scene] =
        demoItems(world)
          .find((item) => item.id === venue_id)
          ?.imagePaths[0]?.split('/') ?? [];
      return scene ? [`${scene}/visit-${id}.png`] : [];
    })
    .slice(0, MAX_PHOTOS);
