/*
 * Shows list cells, checkboxes and status badges with sample data. Most states are static and
 * share a handler that does nothing, so a cell has an `onPress` without leaving the page. Two
 * small components keep state, because a tick has to change when pressed. Sizes and statuses are
 * read from the lists the cells themselves export, so additions there appear here without an edit.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Cell } from '../cells/Cell';
import type { CellDataPropType } from '../cells/CellDataPropType';
import { CELL_SIZES } from '../cells/cellSizes';
import { Checkbox } from '../cells/Checkbox';
import { StatusBadge } from '../cells/StatusBadge';
import { STYLES_BY_STATUS } from '../cells/statusStyles';
import { Badge } from '../icons/Badge';
import { Typography } from '../text/Typography';
import type { GalleryPage } from './GalleryPage';
import { sampleImage } from './sampleImage';

/**
 * Gives cells and swipe buttons a handler where one is wanted, with no effect to observe.
 */
const doNothing = () => undefined;

/**
 * The fullest sample, also used as the base of the long text state; a change here shows in both.
 */
const place: CellDataPropType = {
  id: 1,
  overline: 'RESTAURANT',
  title: 'Le Bouchon des Halles',
  description: ['Cuisine du marché', 'Terrasse', 'Plats à emporter'],
  meta: '1,2 km',
  image: sampleImage(2),
  trailingIcon: 'arrow-right-simple',
  onPress: doNothing,
};

/**
 * The cell does not keep the tick: `checkBoxValue` comes from this state and the cell's own
 * `onPress` flips it. It starts ticked, so the first press clears it.
 */
const Choice = () => {
  const [isChosen, setIsChosen] = useState(true);
  const toggle = () => setIsChosen(!isChosen);
  return (
    <Cell
      data={{ id: 1, title: 'Alice Moreau', image: 'user', checkBoxValue: isChosen, onPress: toggle }}
      size="medium"
      touchableStyle="highlight"
      checkBox
    />
  );
};

/**
 * Unlike the selectable cell, the checkbox hands the new value to its callback, so the setter can
 * be passed as it is.
 */
const Conditions = () => {
  const [isAccepted, setIsAccepted] = useState(false);
  return (
    <Checkbox value={isAccepted} onValueChange={setIsAccepted}>
      <Typography variant="footnote">J’accepte les conditions.</Typography>
    </Checkbox>
  );
};

export const gallery: GalleryPage = {
  title: 'Cells',
  states: [
    {
      name: 'Only a title, in every size',
      // Returns an array rather than one element, which a component may do, but React then needs a
      // key on the items; the size is unique and serves as key and id.
      render: () =>
        CELL_SIZES.map((size) => (
          <Cell
            key={size}
            size={size}
            data={{ id: size, title: 'Langue', trailingIcon: 'arrow-right-simple' }}
          />
        )),
    },
    { name: 'With every field', render: () => <Cell data={place} size="extra-large" /> },
    {
      name: 'Long texts',
      // The overrides must follow the spread to win. Setting `overline` to undefined removes the
      // one inherited from `place`, and the description becomes a single string in place of a
      // list.
      render: () => (
        <Cell
          size="large"
          data={{
            ...place,
            overline: undefined,
            status: 'in_review',
            title: 'La très vieille maison du quartier Saint-Georges',
            description:
              'Un titre et une description qui ne tiennent pas sur une ligne, ni d’ailleurs sur deux lignes.',
          }}
        />
      ),
    },
    {
      name: 'Icon, badge, coloured trailing icon',
      // `notificationIcon` takes a ready element, while `image` and `trailingIcon` take icon
      // names.
      render: () => (
        <Cell
          size="medium"
          data={{
            id: 1,
            image: 'bell',
            title: 'Notifications',
            notificationIcon: <Badge text="3" />,
            trailingIcon: 'marker',
            trailingIconText: 'Sur place',
            trailingIconColor: 'brand',
            onPress: doNothing,
          }}
        />
      ),
    },
    {
      name: 'Disabled',
      // Keeps an `onPress` although the cell is disabled, so a press that still got through would
      // have a handler to reach.
      render: () => <Cell data={{ id: 1, title: 'Langue', onPress: doNothing, disabled: true }} />,
    },
    {
      name: 'Swipe buttons',
      // The actions are passed beside `data`, not in it. They show icons, so the accessibility
      // labels carry their names.
      render: () => (
        <Cell
          size="medium"
          data={{
            id: 1,
            title: 'Alice Moreau',
            description: 'Glissez vers la gauche',
            image: 'user',
            onPress: doNothing,
          }}
          swipeActions={[
            { icon: 'bell', accessibilityLabel: 'Rappeler', handler: doNothing },
            { icon: 'trash', accessibilityLabel: 'Supprimer', handler: doNothing },
          ]}
        />
      ),
    },
    { name: 'Selectable', render: Choice },
    { name: 'Checkbox', render: Conditions },
    {
      name: 'Checkbox: disabled',
      // `value` without a value means true: the box is ticked, and no change callback is given.
      render: () => <Checkbox value enabled={false} accessibilityLabel="Accepté" />,
    },
    {
      name: 'Statuses',
      // Built from the keys of the style table, so a status added there gets its badge here.
      render: () => (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {Object.keys(STYLES_BY_STATUS).map((status) => (
            <StatusBadge key={status} status={status} />
          ))}
        </View>
      ),
    },
  ],
};
