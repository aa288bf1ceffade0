/*
 * Checks that the hero of a pool entry exists by looking CharTableId up in the unit repository and
 * reporting a missing row.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a hero in a pool.</content>
public sealed partial class HeroGachaData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.RequireRow(service.UnitRepository.Get(CharTableId), $"CharTableId {CharTableId}");
        return findings.Result;
    }
}
