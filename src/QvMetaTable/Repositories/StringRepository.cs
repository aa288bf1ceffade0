/*
 * Reads string_data and keys the texts by their string Id, as ScriptRepository does for longer
 * ones.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The texts of the game.</summary>
public sealed class StringRepository : QvDictRepository<StringData, string>
{
    public override string TableFileName => "string_data";

    protected override string KeySelector(StringData row) => row.Id;
}
