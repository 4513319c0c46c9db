/**
 * Builds complete HTML pages with their styles inside, so that a page needs no further request for
 * a stylesheet. `escapeHtml` turns plain text into HTML text through this table; `page` applies it
 * to language and title, while callers apply it to what they put into the body.
 */
const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/**
 * One pass over the text, so the "&" of an inserted entity is not escaped again: "<" becomes
 * "&lt;". Text that is already escaped would be escaped twice. Both kinds of quotes are covered,
 * which attribute values need.
 */
export const escapeHtml = (text: string): string => text.replace(/[&<>"']/g, (sign) => escapes[sign] ?? sign);

/** One calm page in the client's colours. `body` is trusted HTML; everything in it must be escaped already. */
export function page(language: string, title: string, body: string): string {
  // Pass the title as plain text. The empty `data:` icon keeps browsers from asking for a favicon,
  // and the negative margin of `main` draws the first section up over the header.
  return `<!doctype html>
<html lang="${escapeHtml(language)}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<link rel="icon" href="data:,">
<style>
  :root { color-scheme: light; --ink: #2b2440; --soft: #6c6580; --line: #ebe7f3; --purple: #6b3fd4; }
  * { box-sizing: border-box }
  body { margin: 0; background: #faf8fd; color: var(--ink); font: 16px/1.6 system-ui, -apple-system, "Hiragino Sans", "Noto Sans CJK JP", sans-serif }
  header { padding: 36px 24px 44px; color: #fff; background: linear-gradient(120deg, #6b3fd4, #b8326f) }
  header h1 { margin: 0; font-size: 24px; line-height: 1.3; text-wrap: balance }
  header p { margin: 6px 0 0; color: #fff }
  main { max-width: 680px; margin: -22px auto 40px; padding: 0 16px }
  section { padding: 20px; margin-bottom: 14px; background: #fff; border: 1px solid var(--line); border-radius: 16px; box-shadow: 0 6px 20px rgba(60, 30, 120, .06) }
  h2 { margin: 0 0 6px; font-size: 17px }
  p { margin: 0 0 10px } p:last-child { margin: 0 }
  .soft { color: var(--soft); font-size: 14px }
  .code { font: 600 30px/1.2 ui-monospace, monospace; letter-spacing: .18em; color: var(--purple) }
  a { color: var(--purple) }
  label { display: block; margin-bottom: 10px } input { display: block; width: 100%; height: 44px; margin-top: 4px; padding: 0 12px; font: inherit; border: 1px solid #8d86a0; border-radius: 10px }
  button { height: 44px; padding: 0 22px; font: inherit; font-weight: 600; color: #fff; background: var(--purple); border: 0; border-radius: 22px }
  table { width: 100%; border-collapse: collapse } td { padding: 8px 0; border-top: 1px solid var(--line); vertical-align: top } tr:first-child td { border: 0 }
</style>
</head>
<body>${body}</body>
</html>`;
}
