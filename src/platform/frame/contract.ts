/**
 * In a wide browser window, shows the client within the shape of a phone: in a page of its own, so that
 * window sizes, modals and sheets are right by themselves. Answers true when it has done so; this outer
 * page must then not start the client.
 */
export type ShowInPhoneFrame = () => boolean;
