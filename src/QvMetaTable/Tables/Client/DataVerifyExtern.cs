using QvMetaTable.Utils;

namespace QvMetaTable.Tables.Client;

/// <summary>Checks rows of the shared tables against tables that only the client has.</summary>
public static class DataVerifyExtern
{
    /// <summary>Whether the helper has a figure and something to say.</summary>
    public static (bool Success, string Report) Verify(this HelperData helper, ClientMetaTableService tables)
    {
        var findings = new Findings();
        findings.Require(
            tables.HelperSpineRepository.Get(helper.SpineId) != null, $"helperSpineData not exist. check SpineId {helper.SpineId}");
        findings.Require(
            tables.UnitScriptGroupRepository.Get(helper.UnitDialogScriptId) != null,
            $"unitScriptGroupData not exist. check UnitDialogScriptId {helper.UnitDialogScriptId}");
        return findings.Result;
    }
}
