/*
 * Shows an own item to its owner, with its publication state, a status button, the menu of further
 * screens and its dates. The item comes from the store by the id in the navigation parameters,
 * while a second hook supplies the failure, the retry and whether the item is gone. Until there is
 * an item, a placeholder takes the screen's place. The header depends on the item too, so effects
 * set it once the item is known.
 */
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import { localizedDate } from '@/core/dates/dateLocale';
import { containerStyles } from '@/core/edition/layoutConstants';
import type { TextKey } from '@/localisation/Translate';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Cell } from '@/ui/cells/Cell';
import { CELL_SIZE_MEDIUM } from '@/ui/cells/cellSizes';
import { Separator } from '@/ui/cells/Separator';
import { StatusBadge } from '@/ui/cells/StatusBadge';
import { ScrollArea } from '@/ui/lists/ScrollArea';
import { LoadingPlaceholder } from '@/ui/loading/LoadingPlaceholder';
import { Typography } from '@/ui/text/Typography';

import { StatusButton } from '../components/StatusButton';
import { CONFIG_BY_STATUS } from '../configByStatus';
import { itemMenu } from '../itemMenu';
import { useCloseWhenGone } from '../useCloseWhenGone';
import { useCreatedItem } from '../useCreatedItem';
import { useLatestCreatedItem } from '../useLatestCreatedItem';

export const ItemDetail = () => {
  const { navigation, navigationParams, t, currentLocale } = useBaseScreen<'itemDetail'>();
  const { itemID, fromNotification } = navigationParams;
  const item = useCreatedItem(itemID);
  const { failure, isGone, retry } = useLatestCreatedItem(itemID);
  useCloseWhenGone(item !== undefined, isGone);

  // The notifications are in another tab, to which Back doesn't return by itself.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // Other ways of removing the screen don't lead to the notifications. The removal itself
        // isn't prevented; the listener only changes the tab as well.
        const isBack = action.type === 'GO_BACK' || action.type === 'POP';
        if (fromNotification && isBack) navigation.navigate('notificationsTab');
      }),
    [navigation, fromNotification],
  );

  // As a string, the text is a stable dependency, so the effect runs again only when the wording
  // changes.
  const previewText = t('item_detail_title');
  // A layout effect sets the header before the screen is painted, and again whenever the item
  // changes, for example after a new name was saved.
  useLayoutEffect(() => {
    if (!item) return;
    const preview = () => showItemFullInformation(item.id, navigation, { item });
    navigation.setOptions({
      title: item.name,
      headerRight: () => <HeaderTextButton text={previewText} onPress={preview} />,
    });
  }, [navigation, item, previewText]);

  // This return has to follow all hooks, since React needs the same hooks in each render. A
  // failure is shown only without an item: one that is already stored stays visible when reading
  // it again fails.
  if (!item)
    return <LoadingPlaceholder failure={failure} failureText={t('item_not_loaded')} onRetry={retry} />;

  // The default keeps the lookup below a string, and the optional chaining there copes with a
  // status that has no configuration.
  const { status = '', isPublished } = item;
  // A null date renders nothing. The format is itself a translated text, so the order of day and
  // month can follow the language.
  const renderDate = (labelKey: TextKey, date: Date | null) =>
    date && (
      <Typography variant="caption" color="grey-dark" align="center">
        {t(labelKey)} {localizedDate(date, currentLocale).format(t('item_detail_date_format'))}
      </Typography>
    );

  // The title key of a menu entry is also its React key, so no two entries of a menu may share
  // one.
  return (
    <ScrollArea style={containerStyles}>
      <View style={styles.heading}>
        <Typography variant="overline" color={isPublished ? 'success' : 'grey-dark'}>
          {t(isPublished ? 'item_detail_published_text' : 'item_detail_draft_text')}
        </Typography>
        <View style={styles.nameLine}>
          <Typography variant="title-2" style={styles.name}>
            {item.name}
          </Typography>
          {CONFIG_BY_STATUS[status]?.showStatusLabel && <StatusBadge status={status} />}
        </View>
        <Typography variant="subhead" color="grey-dark">
          {item.category.map(({ name }) => name).join(', ')}
        </Typography>
        <StatusButton item={item} />
      </View>
      <Separator height={8} />
      {itemMenu(item, navigation).map(({ titleKey, open }) => (
        <Cell
          key={titleKey}
          size={CELL_SIZE_MEDIUM}
          touchableStyle="highlight"
          data={{ id: titleKey, title: t(titleKey), trailingIcon: 'arrow-right-simple', onPress: open }}
        />
      ))}
      <View style={styles.dates}>
        {renderDate('item_detail_created_at_text', item.createdAt)}
        {renderDate('item_detail_updated_at_text', item.updatedAt)}
      </View>
    </ScrollArea>
  );
};

// The title stays empty until the layout effect knows the item's name.
ItemDetail.navigationOptions = { title: '' };

/**
 * `flexShrink` lets a long name wrap within the line, and `flexWrap` moves the badge below it when
 * both don't fit.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: 15, paddingVertical: 24 },
  nameLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10, marginVertical: 6 },
  name: { flexShrink: 1 },
  dates: { gap: 4, paddingVertical: 24 },
});
