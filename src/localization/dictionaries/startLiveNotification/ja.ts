/**
 * Japanese live notice; the honorific follows {{name}}, so pass the bare name.
 */
export default {
  Message: '{{name}}さんがライブ配信を始めました',
  Later: 'あとで',
  See: '配信を見る',
};
