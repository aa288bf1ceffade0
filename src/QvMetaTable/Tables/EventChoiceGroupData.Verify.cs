/*
 * Checks only that the hero of a pick has a row; a HeroId of 0 is looked up like any other.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a pick.</content>
public sealed partial class EventChoiceGroupData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.RequireRow(service.UnitRepository.Get(HeroId), $"HeroId {HeroId}");
        return findings.Result;
    }
}
