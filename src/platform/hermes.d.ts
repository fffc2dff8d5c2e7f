// The phones' engine reads no date from a text such as "2024/03/05 08:00", although browsers and Node do.
// Whatever is made from a text gets a type that nothing accepts, and that tells the way.
type UnreadDate = { "Hermes cannot read this text: use parseDate": never };

interface DateConstructor {
  new (moment: number | Date): Date;
  new (text: string | number | Date): UnreadDate;
  parse(text: string): UnreadDate;
}
