import { Image } from 'expo-image';

/** A picture that fills its page. What doesn't fit is cut off. */
export const GalleryImage = ({ url }: { url: string }) => (
  <Image source={url} contentFit="cover" style={fill} />
);

const fill = { width: '100%', height: '100%' } as const;
