import { FIRES, Fires } from './_fires';

export default <Fires at={FIRES.小} />;
