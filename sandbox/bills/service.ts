/*
 * Serves a bill as a PDF that is drawn anew for each request. The session decides whose bills are
 * searched, and the file name only picks one of them, so another customer's bill gives the same
 * 404 as an unknown name.
 */
import type { Service } from '../core/service';
import { sessions } from '../identity/sessions';
import { readingsAt } from '../energy/data';
import { billPdf } from './billPdf';
import { billing } from './data';

/** The document service. It gives a bill to its own customer only. */
export const billDocuments: Service = {
  name: 'bill documents',
  routes: [
    {
      path: '/bills/:file',
      handle: ({ world, request, params }) => {
        const customer = sessions(world).of(request)?.customer;
        if (!customer) return new Response('Log in first', { status: 401 });
        // The name must be the whole bill id plus ".pdf", the form that the pdfUrl query links to.
        const bill = billing(world, customer).bills.find(({ id }) => `${id}.pdf` === params.file);
        if (!bill) return new Response('There is no such bill', { status: 404 });
        return new Response(billPdf(customer, bill, readingsAt(world, customer, bill.issuedAt)), {
          headers: { 'content-type': 'application/pdf', 'cache-control': 'no-store' },
        });
      },
    },
  ],
};
