using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>Up to eight functions that a skill, a boost or a status effect runs in order.</summary>
[CsvObject]
public sealed partial class FunctionSetData
{
    public string Id { get; init; } = "";

    /// <summary>Rows of skill_function_data, or of status_effect_function_data when the set belongs to a status effect.</summary>
    public string? Function1 { get; init; }
    public string? Function2 { get; init; }
    public string? Function3 { get; init; }
    public string? Function4 { get; init; }
    public string? Function5 { get; init; }
    public string? Function6 { get; init; }
    public string? Function7 { get; init; }
    public string? Function8 { get; init; }
    public string? Path { get; init; }
}
