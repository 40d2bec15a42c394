/*
 * Lays out the scrolling page that the tabs of a tournament share. The header comes first, then an
 * optional sticky element, then a card with either a message or the tab's own content. Other
 * scroll properties pass through to the `ScrollArea`, and the information drawer opens from the
 * header without the tabs having to know of it.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { nativeColor } from '@/core/theme/currentTheme';
import { useActionCreators } from '@/screen/useActionCreators';
import { Card } from '@/ui/lists/Card';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';
import { ScrollArea, type ScrollAreaProps } from '@/ui/lists/ScrollArea';

import type { Tournament } from '../Tournament';
import { TournamentHeader } from './TournamentHeader';

export type RefreshableTabProps = {
  venueTournament: Tournament;
  onRefresh: () => void;
  refreshing: boolean;
  /** The last refresh couldn't load the user's bets. */
  betsError?: unknown;
};

type Props = ScrollAreaProps & {
  venueTournament: Tournament;
  /** It stays at the top while the rest scrolls under it. */
  stickyHeader?: ReactElement;
  /** It replaces the children. */
  emptyMessage?: string | false;
};

/**
 * This is the position of `stickyHeader` among the children of the `ScrollArea`, counted from 0,
 * so it must change if anything is added above. Without a sticky header the card would move up to
 * this position and stick, which is why the indices are then left out.
 */
const STICKY_HEADER_INDICES = [1];

/** Every tab of the tournament screen is this page: the tournament's header above a card. */
export const TournamentPage = ({
  venueTournament,
  stickyHeader,
  emptyMessage,
  children,
  ...props
}: Props) => {
  const { showTournamentInformationDrawer } = useActionCreators();
  // The inset goes inside the card as padding, so the card itself reaches the lower edge of the
  // screen while its content ends above it.
  const { bottom } = useSafeAreaInsets();
  // The caller's properties are spread first, so the indicator, the sticky indices and the content
  // style set here win over them.
  return (
    <View style={styles.page}>
      <ScrollArea
        {...props}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={stickyHeader && STICKY_HEADER_INDICES}
        contentContainerStyle={styles.content}
      >
        <TournamentHeader
          venueTournament={venueTournament}
          onMoreInfoPress={() => showTournamentInformationDrawer(venueTournament)}
        />
        {stickyHeader}
        <Card expand marginBottom={0} containerStyle={{ paddingBottom: bottom }}>
          {emptyMessage ? (
            <EmptyMessage icon="pronostics" message={emptyMessage} style={styles.empty} />
          ) : (
            children
          )}
        </Card>
      </ScrollArea>
    </View>
  );
};

/**
 * `flexGrow` stretches short content to the full height, which gives the card room to expand and
 * the empty message room to fill.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: nativeColor('grey-light') },
  content: { flexGrow: 1 },
  empty: { flexGrow: 1, paddingVertical: 16 },
});
