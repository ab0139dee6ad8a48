/**
 * Lists the message types; each also forms a style key, as 'warning' gives warningBackground.
 */
export type MessageType = 'positive' | 'negative' | 'informational' | 'neutral' | 'warning';
