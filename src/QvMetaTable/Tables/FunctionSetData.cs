using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>Up to eight functions that a skill, a boost or a status effect runs in order.</summary>
[CsvObject]
public sealed partial class FunctionSetData
{
    [Plain] public string Id { get; init; } = "";

    /// <summary>Rows of skill_function_data, or of status_effect_function_data when the set belongs to a status effect.</summary>
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function1 { get; init; }
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function2 { get; init; }
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function3 { get; init; }
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function4 { get; init; }
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function5 { get; init; }
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function6 { get; init; }
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function7 { get; init; }
    [RowKey("skill_function_data", "status_effect_function_data")] public string? Function8 { get; init; }
    [Plain] public string? Path { get; init; }
}
