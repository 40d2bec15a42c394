import { getPlaceLocation, type PlaceSuggestion } from '@/core/location/placesApi';

export type Prediction = PlaceSuggestion & {
  reference: string;
  structured_formatting: { main_text: string; secondary_text?: string };
  types: string[];
  latitude?: number;
  longitude?: number;
};

/** This is a town or quarter that the places service suggests for a search term. */
export class GooglePlace {
  constructor(
    readonly description: string,
    readonly placeId: string,
    readonly reference: string,
    public latitude: number | undefined,
    public longitude: number | undefined,
    readonly mainText: string,
    readonly secondaryText: string | undefined,
    readonly types: readonly string[],
  ) {}

  static fromJSON(prediction: Prediction) {
    const { description, place_id, reference, latitude, longitude, types } = prediction;
    const { main_text, secondary_text } = prediction.structured_formatting;
    return new GooglePlace(
      description,
      place_id,
      reference,
      latitude,
      longitude,
      main_text,
      secondary_text,
      types,
    );
  }

  /** A suggestion comes without coordinates. They are kept once fetched, because the service bills each request. */
  async getCoordinates() {
    if (this.latitude && this.longitude) return { lat: this.latitude, long: this.longitude };
    const { lat, lng } = await getPlaceLocation(this.placeId);
    this.latitude = lat;
    this.longitude = lng;
    return { lat, long: lng };
  }
}
