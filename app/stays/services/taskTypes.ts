/** The backend's names for the services. */
export const TASK_TYPES = {
  cleaning: 'cleaning',
  mites: 'tungau treatment',
  ac: 'cleaning ac',
  internet: 'pengantaran modem rental (add on)',
} as const
