import { petmanager } from '#heroes/hero/petmanager';
import type { Messages } from '#net/link/protocol';

type Message = Parameters<Messages['Pet']['onSetPetDB']>[0];

export class Pet {
  onSetPetDB({ data }: Message): void {
    petmanager.instance.setPetDB(data);
  }

  onUpdatePetDB({ data }: Message): void {
    for (const [id, record] of Object.entries(data)) petmanager.instance.updatePet(id, record as never);
  }
}
