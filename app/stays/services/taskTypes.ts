/** The names by which the backend knows the services. */
export const TASK_TYPES = {
  cleaning: 'cleaning',
  mites: 'tungau treatment',
  ac: 'cleaning ac',
  internet: 'pengantaran modem rental (add on)',
} as const
