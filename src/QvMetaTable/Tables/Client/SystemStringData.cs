using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables.Client;

/// <summary>A text that the game needs before the tables have arrived.</summary>
[CsvObject]
public sealed class SystemStringData : ILocalizedText, IVerify
{
    public string Id { get; init; } = "";
    public string? Kor { get; init; }
    public string? Eng { get; init; }
    public string? ChTd { get; init; }
    public string? Jpn { get; init; }
    public string? Chn { get; init; }

    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.AddUnbalanced(this);
        return findings.Result;
    }
}
