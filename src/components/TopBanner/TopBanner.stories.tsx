/*
 * Drives the banner by two buttons and a fling. While it is down, the other button swaps the text
 * without a new slide; a fling clears the news, which sends the banner up.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { theme } from '@/theme/theme';

import { TopBanner } from './TopBanner';

const texts = { first: 'Aoi', second: 'Mio' };

function News() {
  // Starts with news, so the banner slides in as the story opens.
  const [news, setNews] = useState<string | undefined>(texts.first);
  return (
    <>
      <TextButton text={texts.first} onPress={() => setNews(texts.first)} />
      <TextButton text={texts.second} onPress={() => setNews(texts.second)} />
      <TopBanner
        news={news}
        onFling={() => setNews(undefined)}
        style={{ backgroundColor: theme.colors.white.hex }}
      >
        {(name) => <Text>{name}</Text>}
      </TopBanner>
    </>
  );
}

export const stories: Stories = { News };
