using QvMetaTable.Repositories;

namespace QvMetaTable.Custom;

/// <summary>The steps of reinforcement with what they add.</summary>
public sealed class EquipmentReinforceCustomRepository(EquipmentReinforceRepository repository)
{
    public EquipmentReinforceCustomData Get(int id) => new(repository.Get(id));
}
