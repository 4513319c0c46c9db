import { Fragment, useMemo } from 'react';
import {
  Text as NestedText,
  Platform,
  StyleSheet,
  type GestureResponderEvent,
  type TextProps,
  type TextStyle,
} from 'react-native';

import { Text } from '@/components/Text/Text';
import type { AccessFrom } from '@/routes/billingPages';
import { openContentLink } from '@/routes/openContentLink';
import { theme } from '@/theme/theme';

import { customizeLinkify } from './customizeLinkify';

interface LinkedTextProps extends Omit<TextProps, 'children'> {
  children: string;
  /** Where the text stands, which the service is told when a link is tapped. */
  accessFrom: AccessFrom;
  linkStyle?: TextStyle;
}

const styles = StyleSheet.create({
  link: { color: theme.colors.quorelPurple.hex, textDecorationLine: 'underline' },
});

interface Piece {
  text: string;
  start: number;
  url?: string;
}

/** The text in order, cut where links begin and end. */
function piecesOf(text: string): Piece[] {
  // Most messages hold no link, and a detector costs more than the rest of a cell.
  const links = /\/\/|@/.test(text) ? (customizeLinkify().match(text) ?? []) : [];
  const pieces: Piece[] = [];
  let end = 0;
  for (const { index, lastIndex, url } of links) {
    pieces.push({ text: text.slice(end, index), start: end });
    pieces.push({ text: text.slice(index, lastIndex), start: index, url: url.replace(/^\/\//, 'https://') });
    end = lastIndex;
  }
  return [...pieces, { text: text.slice(end), start: end }].filter((piece) => piece.text !== '');
}

/** In a browser, links are real ones: the Tab key finds them, and their address can be copied. */
const anchor = (url: string) => (Platform.OS === 'web' ? { href: url } : undefined);

/** A text of the service or of another member, in which links can be tapped. */
export function LinkedText({ children, accessFrom, linkStyle, ...props }: LinkedTextProps) {
  const pieces = useMemo(() => piecesOf(children), [children]);
  const open = (url: string) => (event: GestureResponderEvent) => {
    if (Platform.OS === 'web') event.preventDefault();
    void openContentLink(url, accessFrom);
  };
  return (
    <Text {...props}>
      {pieces.map(({ text, start, url }) =>
        url === undefined ? (
          <Fragment key={start}>{text}</Fragment>
        ) : (
          <NestedText
            key={start}
            {...anchor(url)}
            accessibilityRole="link"
            onPress={open(url)}
            style={[styles.link, linkStyle]}
          >
            {text}
          </NestedText>
        ),
      )}
    </Text>
  );
}
