import sharp from 'sharp';

/** What members see on their first visit of a day, in the shape that the client shows. */
export const renderLoginBonus = (): Promise<Buffer> =>
  sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="600">
      <defs><linearGradient id="ground" x2="1" y2="1">
        <stop stop-color="#7A3BD0"/><stop offset="1" stop-color="#CF3377"/>
      </linearGradient></defs>
      <rect width="1000" height="600" rx="56" fill="url(#ground)"/>
      <circle cx="500" cy="250" r="170" fill="#FFFFFF"/>
      <g font-family="sans-serif" font-weight="bold" text-anchor="middle">
        <text x="500" y="300" font-size="150" fill="#7A3BD0">+1</text>
        <text x="500" y="520" font-size="64" fill="#FFFFFF">LOGIN BONUS</text>
      </g>
    </svg>`),
  )
    .png()
    .toBuffer();
