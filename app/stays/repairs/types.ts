/** A repair in the guest's home. */
export interface WorkOrder {
  id: string | number
  wo_no?: string
  remark?: string
  /** "New", "Scheduled", "Assigned", "Completed" or "Cancelled". */
  wo_status?: string
  /** The time of the visit, such as "02 Jan 10:00", or "-" before it is set. */
  action_date?: string
  /** "-" when nobody is assigned. */
  engineerName?: string
  /** The URL of the web page on which the guest pays for the repair. */
  miscPayment?: string
  isPaid?: boolean
}
