/*
 * Lays out the button components in their variants for the gallery, one entry per aspect: type,
 * disabled, loading, icon, size, shape and long text. Apart from the counter, the examples pass no
 * press handler and hold no state, so they show appearance rather than behaviour. Two style
 * objects, a column and a wrapping row, arrange the samples.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '../buttons/Button';
import { LocalizedButton } from '../buttons/LocalizedButton';
import { TextButton } from '../buttons/TextButton';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';

const column = { gap: 12 };
/**
 * `as const` keeps 'row', 'wrap' and 'center' as literal types; widened to string they would not
 * fit a View's style. The column above holds a number alone and needs no such help.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' } as const;

/**
 * Proves that a press reaches the handler: the number under the button goes from 0 to 1 after the
 * first one. It is a named component because it needs state of its own.
 */
const Counter = () => {
  const [count, setCount] = useState(0);
  return (
    <View style={column}>
      <Button text="Ajouter un" onPress={() => setCount(count + 1)} />
      <Typography align="center">{count}</Typography>
    </View>
  );
};

export const gallery: GalleryPage = {
  title: 'Buttons',
  states: [
    { name: 'Can be pressed', render: Counter },
    {
      name: 'Filled, outlined, text',
      render: () => (
        <View style={column}>
          <Button text="Créer un compte" />
          <Button text="Créer un compte" type="outlined" color="brand" surfaceColor="surface" />
          <Button text="Créer un compte" type="text" color="brand" />
        </View>
      ),
    },
    {
      name: 'Disabled',
      // Repeats the three types of the previous state with the same colours, so that the two can
      // be compared pair by pair.
      render: () => (
        <View style={column}>
          <Button text="Créer un compte" disabled />
          <Button text="Créer un compte" disabled type="outlined" color="brand" surfaceColor="surface" />
          <Button text="Créer un compte" disabled type="text" color="brand" />
        </View>
      ),
    },
    {
      name: 'Loading: beside the text, in its place, in the place of an icon',
      // The three samples follow the order of the state's name. The last has no text, so its label
      // is the one thing that names it for a screen reader.
      render: () => (
        <View style={column}>
          <Button text="Créer un compte" loading />
          <Button text="Créer un compte" loading replaceWithLoader />
          <Button icon="heart" accessibilityLabel="Aimer" loading />
        </View>
      ),
    },
    {
      name: 'With an icon, a subtitle',
      render: () => (
        <View style={column}>
          <Button text="Continuer avec Facebook" icon="facebook" surfaceColor="facebook" />
          <Button text="Y aller" subtitle="12 minutes à pied" icon="directions" size="big" />
        </View>
      ),
    },
    {
      name: 'Sizes',
      // The size serves as key, prop and visible text, so a sample names itself. `as const` keeps
      // the array's items assignable to the `size` prop.
      render: () => (
        <View style={row}>
          {(['tiny', 'small', 'base', 'big'] as const).map((size) => (
            <Button key={size} text={size} size={size} style={{ paddingHorizontal: 16 }} />
          ))}
        </View>
      ),
    },
    {
      name: 'Round',
      // `iconSize` stays at 18 while the button's size changes, which makes the space around the
      // icon the visible difference.
      render: () => (
        <View style={row}>
          {(['tiny', 'small', 'base'] as const).map((size) => (
            <Button key={size} icon="plus" accessibilityLabel="Ajouter" iconSize={18} size={size} rounded />
          ))}
        </View>
      ),
    },
    {
      name: 'Long text',
      render: () => <Button text="Créer un compte professionnel pour mon établissement" icon="user" />,
    },
    { name: 'Localised', render: () => <LocalizedButton locKey="unauthenticated_popup_confirm_text" /> },
    {
      name: 'In a navigation bar',
      // The row sets a literal colour because it is a plain View style, whereas the buttons take
      // the theme's name for the background they sit on. Change both together to try another bar.
      render: () => (
        <View style={[row, { backgroundColor: '#006b35' }]}>
          <TextButton text="Annuler" backgroundColor="brand" />
          <TextButton text="Envoyer" backgroundColor="brand" bold />
          <TextButton text="Envoyer" backgroundColor="brand" disabled />
        </View>
      ),
    },
  ],
};
