const matches =
  (pattern: RegExp) =>
  (value: string | number | null = "") =>
    pattern.test(String(value ?? ""));

/** The checks of the forms; each tests the text form of one value. */
export const Validations = {
  /** A mobile number. */
  phone: matches(/^1[3-9]\d{9}$/),
  passWord: matches(/^[a-zA-Z\d]{6,12}$/),
  verificationCode: matches(/^\d{6}$/),
  /** Digits and nothing else. */
  number: matches(/^\d+$/),
  floatNumber: matches(/^-?\d+(\.\d+)?$/),
  /** A decimal number that is not negative, such as an area or a price. */
  amount: matches(/^\d+(\.\d+)?$/),
  /** A landline number without its area code. */
  telephone: matches(/^\d{8}$/),
  /** Up to 30 Chinese characters; the empty text passes. */
  china: matches(/^[\u4e00-\u9fa5]{0,30}$/),
  /** Holds white space somewhere. */
  space: matches(/\s/),
  /** Holds an emoji somewhere. */
  emoji: matches(/[\u{1f300}-\u{1f64f}\u{1f680}-\u{1f6ff}\u2600-\u2b55]/u),
};
