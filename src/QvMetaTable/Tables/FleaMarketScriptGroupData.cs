using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>What a customer says.</summary>
[CsvObject]
public sealed class FleaMarketScriptGroupData
{
    public int Id { get; init; }

    /// <summary>Lines that the customer says in passing. Empty ones are skipped.</summary>
    [CsvCompoundListColumn(5, 1)]
    public ActChat[] ActChats { get; init; } = [];
    [ScriptKey] public string? CommissionChat1 { get; init; }
    [ScriptKey] public string? CommissionClear1 { get; init; }

    /// <summary>One of the <see cref="ActChats"/>.</summary>
    [CsvCompoundObject]
    public sealed class ActChat
    {
        [CsvColumn("ActChat")]
        [ScriptKey] public string? Chat { get; init; }
    }
}
