/** What a customer says of a business. It is published once the administration has approved it. */
export interface Review {
  id: number;
  /** Left out when a sample person wrote it before the start. */
  authorId?: number;
  author: { first: string; last: string };
  /** One to five; null for words alone. */
  stars: number | null;
  comment: string;
  status: 'pending' | 'approved' | 'rejected';
  /** Why the administration refused it. */
  note?: string;
  /** The service that it is about. */
  serviceId?: number;
  createdAt: number;
}
