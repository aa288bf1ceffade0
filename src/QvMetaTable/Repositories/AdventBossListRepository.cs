/*
 * Supplies the table name and the Id key with which the base class loads and finds these rows.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The advent raid bosses.</summary>
public sealed class AdventBossListRepository : QvDictRepository<AdventBossListData, int>
{
    public override string TableFileName => "advent_boss_list_data";

    protected override int KeySelector(AdventBossListData row) => row.Id;
}
