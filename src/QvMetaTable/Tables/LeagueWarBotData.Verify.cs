/*
 * Checks that all five team members of a bot exist as units.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a computer opponent.</content>
public sealed partial class LeagueWarBotData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        int[] unitIds = [UnitId1, UnitId2, UnitId3, UnitId4, UnitId5];
        // The index starts at 0 but the columns at 1, so a missing unit at index 2 is reported as
        // UnitId3.
        for (int i = 0; i < unitIds.Length; i++)
            findings.RequireRow(service.UnitRepository.Get(unitIds[i]), $"UnitId{i + 1}:{unitIds[i]}");
        findings.AddRefErrors(this);
        return findings.Result;
    }
}
