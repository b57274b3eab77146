interface Payment {
  paymentId: string;
  itemId: string;
  isValidated: boolean;
}

/** What was paid on the test portals, as the game's server would hear of it. */
export class TestBook {
  private payments: Payment[] = [];

  pay(itemId: string, paymentId = `test_${this.payments.length + 1}_${Date.now()}`): string {
    this.payments.push({ paymentId, itemId, isValidated: false });
    return paymentId;
  }

  clear(): void {
    this.payments = [];
  }

  /** Answers for the server's paths of payments. One payment confirms one purchase. */
  answer(method: string, { itemId, paymentId, consumed = [] }: Record<string, unknown>): unknown {
    const open = this.payments.filter((payment) => !payment.isValidated);
    if (method === 'restore') {
      const found = open.find((payment) => !(consumed as string[]).includes(payment.paymentId));
      return found ? { productId: found.itemId, paymentId: found.paymentId } : {};
    }
    // Some portals have ids of their own for what is paid.
    const found =
      open.find((payment) => payment.paymentId === paymentId) ??
      open.find((payment) => payment.itemId === itemId);
    if (!found) return {};
    if (method === 'validate') found.isValidated = true;
    return { paymentId: found.paymentId };
  }
}
