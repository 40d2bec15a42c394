// Written by `npm run icons` from scripts/iconDrawings.ts.
import type { ImageSourcePropType } from 'react-native';

/**
 * Maps each icon name to its bundled PNG. Each path is written out as a string literal because the
 * React Native bundler resolves `require` while it builds the bundle, so a path assembled from the
 * name at run time would not be found. The key, the folder and the file name are the same word:
 * `'eye-barred'` loads `eye-barred/eye-barred.png`. The casts sit on the values, and the object
 * itself has no type annotation, because an annotation such as `Record<string,
 * ImageSourcePropType>` would widen the keys to `string` and `IconName` would then accept any
 * text.
 */
export const icons = {
  error: require('@/assets/icons/error/error.png') as ImageSourcePropType,
  success: require('@/assets/icons/success/success.png') as ImageSourcePropType,
  news: require('@/assets/icons/news/news.png') as ImageSourcePropType,
  send: require('@/assets/icons/send/send.png') as ImageSourcePropType,
  'send-outline': require('@/assets/icons/send-outline/send-outline.png') as ImageSourcePropType,
  facebook: require('@/assets/icons/facebook/facebook.png') as ImageSourcePropType,
  apple: require('@/assets/icons/apple/apple.png') as ImageSourcePropType,
  check: require('@/assets/icons/check/check.png') as ImageSourcePropType,
  'check-thick': require('@/assets/icons/check-thick/check-thick.png') as ImageSourcePropType,
  'arrow-left': require('@/assets/icons/arrow-left/arrow-left.png') as ImageSourcePropType,
  'arrow-up-simple': require('@/assets/icons/arrow-up-simple/arrow-up-simple.png') as ImageSourcePropType,
  'arrow-down-simple':
    require('@/assets/icons/arrow-down-simple/arrow-down-simple.png') as ImageSourcePropType,
  'arrow-right-simple':
    require('@/assets/icons/arrow-right-simple/arrow-right-simple.png') as ImageSourcePropType,
  'arrow-top': require('@/assets/icons/arrow-top/arrow-top.png') as ImageSourcePropType,
  cross: require('@/assets/icons/cross/cross.png') as ImageSourcePropType,
  crosshair: require('@/assets/icons/crosshair/crosshair.png') as ImageSourcePropType,
  'cross-thick': require('@/assets/icons/cross-thick/cross-thick.png') as ImageSourcePropType,
  'white-cross-filled':
    require('@/assets/icons/white-cross-filled/white-cross-filled.png') as ImageSourcePropType,
  'white-cross-filled-with-shadow':
    require('@/assets/icons/white-cross-filled-with-shadow/white-cross-filled-with-shadow.png') as ImageSourcePropType,
  eye: require('@/assets/icons/eye/eye.png') as ImageSourcePropType,
  'eye-barred': require('@/assets/icons/eye-barred/eye-barred.png') as ImageSourcePropType,
  bell: require('@/assets/icons/bell/bell.png') as ImageSourcePropType,
  'bell-filled': require('@/assets/icons/bell-filled/bell-filled.png') as ImageSourcePropType,
  heart: require('@/assets/icons/heart/heart.png') as ImageSourcePropType,
  photo: require('@/assets/icons/photo/photo.png') as ImageSourcePropType,
  image: require('@/assets/icons/image/image.png') as ImageSourcePropType,
  comment: require('@/assets/icons/comment/comment.png') as ImageSourcePropType,
  'thumbs-up': require('@/assets/icons/thumbs-up/thumbs-up.png') as ImageSourcePropType,
  'thumbs-up-filled': require('@/assets/icons/thumbs-up-filled/thumbs-up-filled.png') as ImageSourcePropType,
  pronostics: require('@/assets/icons/pronostics/pronostics.png') as ImageSourcePropType,
  'heart-filled': require('@/assets/icons/heart-filled/heart-filled.png') as ImageSourcePropType,
  lens: require('@/assets/icons/lens/lens.png') as ImageSourcePropType,
  'lens-alternative': require('@/assets/icons/lens-alternative/lens-alternative.png') as ImageSourcePropType,
  'lens-bolder': require('@/assets/icons/lens-bolder/lens-bolder.png') as ImageSourcePropType,
  map: require('@/assets/icons/map/map.png') as ImageSourcePropType,
  'map-filled': require('@/assets/icons/map-filled/map-filled.png') as ImageSourcePropType,
  user: require('@/assets/icons/user/user.png') as ImageSourcePropType,
  'user-filled': require('@/assets/icons/user-filled/user-filled.png') as ImageSourcePropType,
  'user-follow': require('@/assets/icons/user-follow/user-follow.png') as ImageSourcePropType,
  'user-matched': require('@/assets/icons/user-matched/user-matched.png') as ImageSourcePropType,
  trash: require('@/assets/icons/trash/trash.png') as ImageSourcePropType,
  adjustments: require('@/assets/icons/adjustments/adjustments.png') as ImageSourcePropType,
  location: require('@/assets/icons/location/location.png') as ImageSourcePropType,
  'location-filled': require('@/assets/icons/location-filled/location-filled.png') as ImageSourcePropType,
  'card-list': require('@/assets/icons/card-list/card-list.png') as ImageSourcePropType,
  'card-map': require('@/assets/icons/card-map/card-map.png') as ImageSourcePropType,
  'circle-arrow-left':
    require('@/assets/icons/circle-arrow-left/circle-arrow-left.png') as ImageSourcePropType,
  'circle-arrow-right':
    require('@/assets/icons/circle-arrow-right/circle-arrow-right.png') as ImageSourcePropType,
  plus: require('@/assets/icons/plus/plus.png') as ImageSourcePropType,
  minus: require('@/assets/icons/minus/minus.png') as ImageSourcePropType,
  filter: require('@/assets/icons/filter/filter.png') as ImageSourcePropType,
  'filter-alternative':
    require('@/assets/icons/filter-alternative/filter-alternative.png') as ImageSourcePropType,
  marker: require('@/assets/icons/marker/marker.png') as ImageSourcePropType,
  'marker-selected': require('@/assets/icons/marker-selected/marker-selected.png') as ImageSourcePropType,
  marker2: require('@/assets/icons/marker2/marker2.png') as ImageSourcePropType,
  more: require('@/assets/icons/more/more.png') as ImageSourcePropType,
  share: require('@/assets/icons/share/share.png') as ImageSourcePropType,
  share2: require('@/assets/icons/share2/share2.png') as ImageSourcePropType,
  'circle-cross': require('@/assets/icons/circle-cross/circle-cross.png') as ImageSourcePropType,
  'drag-up-down': require('@/assets/icons/drag-up-down/drag-up-down.png') as ImageSourcePropType,
  'arrow-up': require('@/assets/icons/arrow-up/arrow-up.png') as ImageSourcePropType,
  ticket: require('@/assets/icons/ticket/ticket.png') as ImageSourcePropType,
  'address-outline': require('@/assets/icons/address-outline/address-outline.png') as ImageSourcePropType,
  'address-filled': require('@/assets/icons/address-filled/address-filled.png') as ImageSourcePropType,
  'outline-times': require('@/assets/icons/outline-times/outline-times.png') as ImageSourcePropType,
  'star-empty': require('@/assets/icons/star-empty/star-empty.png') as ImageSourcePropType,
  'star-half-filled': require('@/assets/icons/star-half-filled/star-half-filled.png') as ImageSourcePropType,
  'star-filled': require('@/assets/icons/star-filled/star-filled.png') as ImageSourcePropType,
  'categories-fallback':
    require('@/assets/icons/categories-fallback/categories-fallback.png') as ImageSourcePropType,
  categories_sponsoring:
    require('@/assets/icons/categories_sponsoring/categories_sponsoring.png') as ImageSourcePropType,
  categories_birthdays:
    require('@/assets/icons/categories_birthdays/categories_birthdays.png') as ImageSourcePropType,
  categories_bars: require('@/assets/icons/categories_bars/categories_bars.png') as ImageSourcePropType,
  categories_cafes: require('@/assets/icons/categories_cafes/categories_cafes.png') as ImageSourcePropType,
  categories_caves: require('@/assets/icons/categories_caves/categories_caves.png') as ImageSourcePropType,
  categories_clubs: require('@/assets/icons/categories_clubs/categories_clubs.png') as ImageSourcePropType,
  categories_concert:
    require('@/assets/icons/categories_concert/categories_concert.png') as ImageSourcePropType,
  categories_sport: require('@/assets/icons/categories_sport/categories_sport.png') as ImageSourcePropType,
  categories_tasting:
    require('@/assets/icons/categories_tasting/categories_tasting.png') as ImageSourcePropType,
  categories_distributer:
    require('@/assets/icons/categories_distributer/categories_distributer.png') as ImageSourcePropType,
  categories_distributers:
    require('@/assets/icons/categories_distributers/categories_distributers.png') as ImageSourcePropType,
  categories_event: require('@/assets/icons/categories_event/categories_event.png') as ImageSourcePropType,
  categories_fitness:
    require('@/assets/icons/categories_fitness/categories_fitness.png') as ImageSourcePropType,
  categories_foot: require('@/assets/icons/categories_foot/categories_foot.png') as ImageSourcePropType,
  categories_gastro: require('@/assets/icons/categories_gastro/categories_gastro.png') as ImageSourcePropType,
  categories_going_out:
    require('@/assets/icons/categories_going_out/categories_going_out.png') as ImageSourcePropType,
  categories_hotels: require('@/assets/icons/categories_hotels/categories_hotels.png') as ImageSourcePropType,
  categories_houses: require('@/assets/icons/categories_houses/categories_houses.png') as ImageSourcePropType,
  categories_karaoke:
    require('@/assets/icons/categories_karaoke/categories_karaoke.png') as ImageSourcePropType,
  categories_launches:
    require('@/assets/icons/categories_launches/categories_launches.png') as ImageSourcePropType,
  categories_lounges:
    require('@/assets/icons/categories_lounges/categories_lounges.png') as ImageSourcePropType,
  categories_maquis: require('@/assets/icons/categories_maquis/categories_maquis.png') as ImageSourcePropType,
  categories_petrol_stations:
    require('@/assets/icons/categories_petrol_stations/categories_petrol_stations.png') as ImageSourcePropType,
  categories_restaurants:
    require('@/assets/icons/categories_restaurants/categories_restaurants.png') as ImageSourcePropType,
  categories_rooms: require('@/assets/icons/categories_rooms/categories_rooms.png') as ImageSourcePropType,
  categories_dancing_nights:
    require('@/assets/icons/categories_dancing_nights/categories_dancing_nights.png') as ImageSourcePropType,
  categories_private_party:
    require('@/assets/icons/categories_private_party/categories_private_party.png') as ImageSourcePropType,
  categories_vip: require('@/assets/icons/categories_vip/categories_vip.png') as ImageSourcePropType,
  categories_supermarkets:
    require('@/assets/icons/categories_supermarkets/categories_supermarkets.png') as ImageSourcePropType,
  categories_where_to_stay:
    require('@/assets/icons/categories_where_to_stay/categories_where_to_stay.png') as ImageSourcePropType,
  categories_stvalentin:
    require('@/assets/icons/categories_stvalentin/categories_stvalentin.png') as ImageSourcePropType,
  categories_nature: require('@/assets/icons/categories_nature/categories_nature.png') as ImageSourcePropType,
  categories_cine: require('@/assets/icons/categories_cine/categories_cine.png') as ImageSourcePropType,
  'tab-icon': require('@/assets/icons/tab-icon/tab-icon.png') as ImageSourcePropType,
  itinerary: require('@/assets/icons/itinerary/itinerary.png') as ImageSourcePropType,
  'check-in-error': require('@/assets/icons/check-in-error/check-in-error.png') as ImageSourcePropType,
  'check-in-success': require('@/assets/icons/check-in-success/check-in-success.png') as ImageSourcePropType,
  categories_anniversary:
    require('@/assets/icons/categories_anniversary/categories_anniversary.png') as ImageSourcePropType,
  categories_brand_animation:
    require('@/assets/icons/categories_brand_animation/categories_brand_animation.png') as ImageSourcePropType,
  categories_covid19:
    require('@/assets/icons/categories_covid19/categories_covid19.png') as ImageSourcePropType,
  categories_dance: require('@/assets/icons/categories_dance/categories_dance.png') as ImageSourcePropType,
  categories_delivery:
    require('@/assets/icons/categories_delivery/categories_delivery.png') as ImageSourcePropType,
  categories_ecommerce:
    require('@/assets/icons/categories_ecommerce/categories_ecommerce.png') as ImageSourcePropType,
  categories_hobbies:
    require('@/assets/icons/categories_hobbies/categories_hobbies.png') as ImageSourcePropType,
  categories_minimarket:
    require('@/assets/icons/categories_minimarket/categories_minimarket.png') as ImageSourcePropType,
  categories_news: require('@/assets/icons/categories_news/categories_news.png') as ImageSourcePropType,
  categories_rent: require('@/assets/icons/categories_rent/categories_rent.png') as ImageSourcePropType,
  categories_seller: require('@/assets/icons/categories_seller/categories_seller.png') as ImageSourcePropType,
  categories_snack: require('@/assets/icons/categories_snack/categories_snack.png') as ImageSourcePropType,
  categories_wheel_luck:
    require('@/assets/icons/categories_wheel_luck/categories_wheel_luck.png') as ImageSourcePropType,
  expand: require('@/assets/icons/expand/expand.png') as ImageSourcePropType,
  'circle-filled': require('@/assets/icons/circle-filled/circle-filled.png') as ImageSourcePropType,
  circle: require('@/assets/icons/circle/circle.png') as ImageSourcePropType,
  bold: require('@/assets/icons/bold/bold.png') as ImageSourcePropType,
  italic: require('@/assets/icons/italic/italic.png') as ImageSourcePropType,
  underline: require('@/assets/icons/underline/underline.png') as ImageSourcePropType,
  link: require('@/assets/icons/link/link.png') as ImageSourcePropType,
  'list-bullet': require('@/assets/icons/list-bullet/list-bullet.png') as ImageSourcePropType,
  'list-number': require('@/assets/icons/list-number/list-number.png') as ImageSourcePropType,
  header: require('@/assets/icons/header/header.png') as ImageSourcePropType,
  report: require('@/assets/icons/report/report.png') as ImageSourcePropType,
  'alert-success': require('@/assets/icons/alert-success/alert-success.png') as ImageSourcePropType,
  block: require('@/assets/icons/block/block.png') as ImageSourcePropType,
  directions: require('@/assets/icons/directions/directions.png') as ImageSourcePropType,
  wallet: require('@/assets/icons/wallet/wallet.png') as ImageSourcePropType,
  calendar: require('@/assets/icons/calendar/calendar.png') as ImageSourcePropType,
  pinpoint: require('@/assets/icons/pinpoint/pinpoint.png') as ImageSourcePropType,
  'settings-outline': require('@/assets/icons/settings-outline/settings-outline.png') as ImageSourcePropType,
  'double-check': require('@/assets/icons/double-check/double-check.png') as ImageSourcePropType,
  'save-check': require('@/assets/icons/save-check/save-check.png') as ImageSourcePropType,
};

/**
 * The union follows the keys of `icons`, so a new entry extends it without a second edit, and
 * removing or renaming one turns each typed use of the old name into a compile error. For example,
 * `'circle-filled'` is accepted because it is a key above, while `'circle-full'` is rejected. The
 * check exists only at compile time: a name that arrives as plain text, such as one from a server,
 * has to be tested against `icons` before it is used as an `IconName`.
 */
export type IconName = keyof typeof icons;
