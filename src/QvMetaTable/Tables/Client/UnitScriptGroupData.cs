using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables.Client;

/// <summary>What a hero or helper says.</summary>
[CsvObject]
public sealed class UnitScriptGroupData : IVerify
{
    public string Id { get; init; } = "";

    /// <summary>When the player gets the hero.</summary>
    public string? FirstGet { get; init; }
    public string? UnitInfoPopUp { get; init; }

    /// <summary>On the page of the hero, one at a time.</summary>
    [CsvListColumn("UnitInfoPage", 5, 1)]
    public string?[] UnitInfoPage { get; init; } = [];
    public string? FirstGetVoice { get; init; }
    public string? UnitInfoPage01Voice { get; init; }

    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(
            service.ScriptRepository.Get(UnitInfoPopUp) != null, $"scriptData not exist. check UnitInfoPopUp {UnitInfoPopUp}");
        return findings.Result;
    }
}
