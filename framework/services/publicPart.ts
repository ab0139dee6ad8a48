/** A service without its private members: what its fallback offers too. */
export type PublicPart<Service> = Pick<Service, keyof Service>;
