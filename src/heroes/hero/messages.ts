import { petmanager } from '#heroes/hero/petmanager';
import { handle } from '#net/link/csdefmanager';

handle({
  Pet: {
    onSetPetDB: ({ data }) => petmanager.instance.setPetDB(data),
    onUpdatePetDB({ data }) {
      for (const [id, record] of Object.entries(data)) petmanager.instance.updatePet(id, record);
    },
  },
});
