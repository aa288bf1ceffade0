/*
 * Reads monster_data and keys it by Id; loading and lookup come from the base class.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The enemies.</summary>
public sealed class MonsterRepository : QvDictRepository<MonsterData, int>
{
    public override string TableFileName => "monster_data";

    protected override int KeySelector(MonsterData row) => row.Id;
}
