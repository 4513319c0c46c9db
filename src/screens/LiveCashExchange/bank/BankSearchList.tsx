/*
 * Shows a search field above a list of choices, and leaves the fetching and the meaning of a pick
 * to its caller. What is typed passes through useRestingText before it reaches onSearch, and the
 * answer returns as new rows and a status. Rows that are already there stay visible while another
 * request is under way or has failed.
 */
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import search from '@assets/icons/search/search.webp';

import { FailedView } from '@/components/EmptyView/FailedView';
import { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
import { List } from '@/components/List/List';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import type { Bank } from '@/features/editBank/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { StyledNote } from '../styles';
import { ChoiceRow } from './ChoiceRow';
import { useRestingText } from './search';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
  search: { margin: 8 * unit },
  caption: { paddingHorizontal: 10 * unit, paddingBottom: 4 * unit },
});

interface BankSearchListProps {
  /** The search field's name. */
  name: 'BankSearch' | 'BankBranchSearch';
  /**
   * Heads the list while there are rows; without rows the text for an empty result takes its
   * place.
   */
  caption: string;
  rows: readonly Bank[];
  /**
   * Undefined means that no request is pending or failed, so empty rows then count as a real
   * result and not as a wait.
   */
  status?: 'underWay' | 'failed';
  /** Asks for the rows that fit the text. */
  onSearch: (text: string) => void;
  labelOf: (row: Bank) => string;
  /** The code of the one that is chosen now. */
  chosen?: string;
  onChoose: (row: Bank) => void;
}

/** Banks or branches, by name, reading or code. */
export function BankSearchList({
  name,
  caption,
  rows,
  status,
  onSearch,
  labelOf,
  chosen,
  onChoose,
}: BankSearchListProps) {
  // The form has a single field, keyed by the name that the caller gives.
  const { control, setValue } = useForm({ defaultValues: { [name]: '' } });
  const typed = useWatch({ control, name });
  const text = useRestingText(typed ?? '');
  // Also runs on mount with '', which is how the first list is asked for without any typing.
  useEffect(() => onSearch(text), [onSearch, text]);
  const [found, setFound] = useState({ rows, search: 0 });
  // Setting state while rendering is allowed here because the condition turns false at once:
  // found.rows then equals rows. The counter, say from 0 to 1, is the list's key, so the list is
  // mounted anew and loses its scroll position. Rows must keep their identity while unchanged, or
  // each render of the caller would do the same.
  if (found.rows !== rows) setFound({ rows, search: found.search + 1 });

  return (
    <View style={styles.screen}>
      <SearchInput
        control={control}
        name={name}
        prefixImage={search}
        placeholder={t('editBank.bankList.Placeholder')}
        returnKeyType="done"
        onCancel={() => setValue(name, '')}
        style={styles.search}
      />
      {status === 'underWay' && rows.length === 0 && <FooterActivityIndicator />}
      {status === 'failed' && (
        // As high as it needs to be, or its button would end below the window.
        <View>
          <FailedView onRetry={() => onSearch(text)} />
        </View>
      )}
      {(rows.length > 0 || !status) && (
        <List
          // What another search has found begins at the top.
          key={found.search}
          data={rows}
          keyExtractor={({ code }) => code}
          keyboardShouldPersistTaps="handled"
          extraData={chosen}
          ListHeaderComponent={
            <StyledNote style={styles.caption}>
              {rows.length > 0 ? caption : t('editBank.bankList.Empty')}
            </StyledNote>
          }
          renderItem={({ item }) => (
            <ChoiceRow label={labelOf(item)} isChosen={item.code === chosen} onPress={() => onChoose(item)} />
          )}
        />
      )}
    </View>
  );
}
