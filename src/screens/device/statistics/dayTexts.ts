/** Such as "3月7日". */
export const monthAndDay = (day: Date) => `${day.getMonth() + 1}月${day.getDate()}日`;

/** The local midnight of a day that the date picker has answered with. */
export const dateOf = ({ year, month, day }: { year: number; month: number; day: number }) =>
  new Date(year, month - 1, day);
