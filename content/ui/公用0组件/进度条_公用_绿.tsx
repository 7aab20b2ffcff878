import { ProgressBar } from './_bar';

export default <ProgressBar fill="fill-green" />;
