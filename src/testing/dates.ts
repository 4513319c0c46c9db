/** Dates between two members for tests, as the service sends them. */

export const day = (days: number, time = '18:30') => {
  const at = new Date(Date.now() + days * 86_400_000);
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  at.setHours(hours, minutes, 0, 0);
  return at.toISOString();
};

/** Member 9 has offered member 7 two times, of which the one numbered `selected` was accepted. */
export const appointment = ({
  selected,
  ...fields
}: { selected?: number } & Record<string, unknown> = {}) => ({
  id: 5,
  status: 'offer',
  user_id: 9,
  target_user_id: 7,
  room_id: '7+9',
  target_dates: [1, 2].map((id) => ({ id, target_date: day(id), selected: id === selected })),
  cancel_offer_user_id: null,
  ...fields,
});

export const userAppointment = (user_appointment: unknown) => ({
  body: { result: true, message: '', user_appointment },
});
