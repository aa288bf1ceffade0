using QvMetaTable.CsvSerializer;
using QvMetaTable.Interface;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables.Client;

/// <summary>What a hero or helper says.</summary>
[CsvObject]
public sealed class UnitScriptGroupData : IVerify
{
    [Plain] public string Id { get; init; } = "";

    /// <summary>When the player gets the hero.</summary>
    [ScriptKey] public string? FirstGet { get; init; }
    [ScriptKey] public string? UnitInfoPopUp { get; init; }

    /// <summary>On the page of the hero, one at a time.</summary>
    [CsvListColumn("UnitInfoPage", 5, 1)]
    [ScriptKey] public string?[] UnitInfoPage { get; init; } = [];
    [SoundName] public string? FirstGetVoice { get; init; }
    [SoundName] public string? UnitInfoPage01Voice { get; init; }

    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(
            service.ScriptRepository.Get(UnitInfoPopUp) != null, $"scriptData not exist. check UnitInfoPopUp {UnitInfoPopUp}");
        return findings.Result;
    }
}
