using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>Where figures stand on the advent screens.</summary>
public sealed class AdventSpinePositionRepository : QvDictRepository<AdventSpinePositionData, int>
{
    public override string TableFileName => "advent_spine_position_data";

    protected override int KeySelector(AdventSpinePositionData row) => row.Id;
}
