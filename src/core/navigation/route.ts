declare const told: unique symbol;

/** A route's name. Its type holds the parameters of the screen, so that callers are checked. */
export type RouteName<Told = undefined> = string & { readonly [told]: Told };

/** Names a route: `route('Bills')`, or `route<{ articleId: string }>('SupportArticle')`. */
export const route = <Told = undefined>(name: string) => name as RouteName<Told>;

/** The parameters of a call that opens a route. They can be left out if none is required. */
export type Given<Told> = [NoInfer<Told>] extends [undefined]
  ? []
  : object extends Told
    ? [params?: NoInfer<Told>]
    : [params: NoInfer<Told>];
