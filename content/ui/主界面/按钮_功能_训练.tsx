import { Chance } from './_round';

// The training order of the force: for officers who may give it.
export default <Chance title="训练" icon="训练" />;
