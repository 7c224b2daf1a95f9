/** What the airline knows a contact as. */
export const relationshipOptions = [
  { code: 'amigo', name: 'Amigo' },
  { code: 'conyuge', name: 'Cónyuge' },
  { code: 'embajada', name: 'Embajada' },
  { code: 'hermano', name: 'Hermano' },
  { code: 'nino', name: 'Niño' },
  { code: 'progenitor', name: 'Progenitor' },
  { code: 'otros', name: 'Otros' },
] as const;
