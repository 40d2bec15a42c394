import { RemoteImage } from './RemoteImage';

/** The image is cropped to fill its page. */
export const GalleryImage = ({ url }: { url: string }) => (
  <RemoteImage accessibilityLabel="" source={url} contentFit="cover" style={fill} />
);

const fill = { width: '100%', height: '100%' } as const;
