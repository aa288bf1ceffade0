using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The conditions for stars in the challenge tower.</summary>
public sealed class TowerConditionsVictoryRepository : QvDictRepository<TowerConditionsVictoryData, int>
{
    public override string TableFileName => "tower_conditions_victory_data";

    protected override int KeySelector(TowerConditionsVictoryData row) => row.Id;
}
