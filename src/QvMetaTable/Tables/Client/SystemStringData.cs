using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables.Client;

/// <summary>A text that the game needs before the tables have arrived.</summary>
[CsvObject]
public sealed class SystemStringData : ILocalizedText, IVerify
{
    [Plain] public string Id { get; init; } = "";
    [Plain] public string? Kor { get; init; }
    [Plain] public string? Eng { get; init; }
    [Plain] public string? ChTd { get; init; }
    [Plain] public string? Jpn { get; init; }
    [Plain] public string? Chn { get; init; }

    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.AddUnbalanced(this);
        return findings.Result;
    }
}
