using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The sky islands.</summary>
public sealed class SkyIslandRepository : QvDictRepository<SkyIslandData, int>
{
    public override string TableFileName => "sky_island_data";

    protected override int KeySelector(SkyIslandData row) => row.Id;

    /// <summary>The islands that open by the calendar, not with an event.</summary>
    public IEnumerable<KeyValuePair<int, SkyIslandData>> NormalData => this.Where(pair => pair.Value.OpenCondition == OpenConditionType.Normal);

    public List<SkyIslandData> GetDatas() => [.. GetValues()];

    /// <summary>The island to which a stage belongs.</summary>
    public SkyIslandData? GetByStageId(int stageId) =>
        GetValues().FirstOrDefault(island => island.MinStageId <= stageId && stageId <= island.MaxStageId);
}
