declare const told: unique symbol;

/** A route's name. Its type says what its screen has to be told, so that whoever opens it is checked. */
export type RouteName<Told = undefined> = string & { readonly [told]: Told };

/** Names a route: `route('Bills')`, or `route<{ articleId: string }>('SupportArticle')`. */
export const route = <Told = undefined>(name: string) => name as RouteName<Told>;

/** The parameters in a call that opens a route. They can be left out where the screen can do without. */
export type Given<Told> = [NoInfer<Told>] extends [undefined]
  ? []
  : object extends Told
    ? [params?: NoInfer<Told>]
    : [params: NoInfer<Told>];
