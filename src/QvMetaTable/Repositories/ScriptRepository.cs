/*
 * Reads script_data and keys it by a string Id, so lookups take text, not a number.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The longer texts.</summary>
public sealed class ScriptRepository : QvDictRepository<ScriptData, string>
{
    public override string TableFileName => "script_data";

    protected override string KeySelector(ScriptData row) => row.Id;
}
