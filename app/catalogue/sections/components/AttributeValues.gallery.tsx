/*
 * Shows the value views in the gallery with fixed samples, one state for each group of related
 * views. The views are used directly here, without an attribute or `AttributeValueView`, so each
 * sample has to be in the form that its view expects after localisation.
 */
import { StyleSheet, View } from 'react-native';

import type { GalleryPage } from '@/ui/gallery/GalleryPage';

import { BooleanValueView } from './BooleanValueView';
import { HtmlValueView } from './HtmlValueView';
import { NumberRangeValueView } from './NumberRangeValueView';
import { RawTextValueView } from './RawTextValueView';
import { SelectValueView } from './SelectValueView';
import { TimeIntervalsValueView } from './TimeIntervalsValueView';

/**
 * The sample combines a heading, inline styles, a list, a link and a placeholder, which is filled
 * with the item's name from the gallery state below.
 */
const LETTER = `<h4>Le mot de la cuisine</h4>
<p>Chez <b>#item.name#</b>, on cuisine <i>le marché du matin</i>.</p>
<ul><li>Quenelles</li><li>Cervelle de canut</li></ul>
<p><a href="https://ulvara.example/menu">La carte</a></p>`;

const Texts = () => (
  <View style={styles.column}>
    <RawTextValueView value="Métro D, arrêt Vieux Lyon" />
    <RawTextValueView value="bonjour@ulvara.example" />
    <RawTextValueView value="04 78 00 00 00" align="right" />
    <RawTextValueView value="Réservez sur https://ulvara.example/menu." align="center" />
  </View>
);

/**
 * Midnight to midnight stands for the whole day, and an empty list for a closed one.
 */
const Hours = () => (
  <View style={styles.column}>
    <TimeIntervalsValueView
      value={[
        { from: '12:00:00', to: '14:00:00' },
        { from: '19:30:00', to: '23:00:00' },
      ]}
    />
    <TimeIntervalsValueView value={[{ from: '00:00:00', to: '00:00:00' }]} />
    <TimeIntervalsValueView value={[]} align="right" />
  </View>
);

/**
 * Options carry a ready `content`, whereas the number range still has its translations.
 */
const Choices = () => (
  <View style={styles.column}>
    <BooleanValueView value />
    <SelectValueView
      value={[
        { id: 1, content: 'Lyonnaise' },
        { id: 2, content: 'Végétale' },
      ]}
    />
    <NumberRangeValueView value={{ value: 1250, translations: { fr: { prefix: 'dès', suffix: '€' } } }} />
  </View>
);

export const gallery: GalleryPage = {
  title: 'Attribute values',
  states: [
    { name: 'Texts, with links in them', render: Texts },
    { name: 'Hours: two intervals, all day, closed', render: Hours },
    { name: 'Yes or no, options, number', render: Choices },
    { name: 'Formatted text', render: () => <HtmlValueView value={LETTER} item={{ name: 'Le Zinc' }} /> },
  ],
};

/**
 * The samples above may use these styles because they are rendered only after the module has
 * loaded.
 */
const styles = StyleSheet.create({
  column: { gap: 8 },
});
