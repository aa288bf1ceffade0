using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The sky islands.</summary>
public sealed class SkyIslandRepository : QvDictRepository<SkyIslandData, int>
{
    public override string TableFileName => "sky_island_data";

    protected override int KeySelector(SkyIslandData row) => row.Id;
}
