/** Has the browser ask before it reloads or closes the page. Gives the function that ends this. */
export type AskBeforePageExit = () => () => void;
