using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The phases of the advent raid bosses.</summary>
public sealed class AdventBossRepository : QvDictRepository<AdventBossData, int>
{
    public override string TableFileName => "advent_boss_data";

    protected override int KeySelector(AdventBossData row) => row.Id;
}
