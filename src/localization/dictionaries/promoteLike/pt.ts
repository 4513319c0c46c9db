/**
 * Portuguese texts for free likes lasting the number in {{minutes}}.
 */
export default {
  firstPressLimited: 'Só por pouco tempo',
  Title: 'Curtidas grátis por {{minutes}} minutos',
  remaining: 'Tempo restante',
};
