/** The back end's "YYYY-MM-DD" as "DD/MM/YYYY". A date already in that form stays as it is. */
export const formatDateWithSlash = (date: string) =>
  date.replace(/^(\d{4})-(\d{2})-(\d{2}).*$/, '$3/$2/$1');

export const formatDateWithDash = (date: string) =>
  date.replace(/^(\d{2})\/(\d{2})\/(\d{4})$/, '$3-$2-$1');
