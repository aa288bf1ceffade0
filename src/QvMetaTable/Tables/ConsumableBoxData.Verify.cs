/*
 * Checks one entry of a box by itself, without comparing it with the others of the same id, and
 * gathers the faults instead of stopping at the first.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of something in a box.</content>
public sealed partial class ConsumableBoxData : IBoxEntry, IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        // A Fix entry with rate 5 fails, and so does an entry of another type with rate 0.
        if (Type == ConsumableBoxPickType.Fix)
            findings.Require(RewardRate == 0, $"Fix는 {RewardRate}가 0이어야 합니다.");
        else
            findings.Require(RewardRate > 0, $"{Type}은 {RewardRate}가 0을 초과해야 합니다.");
        findings.Require(RewardCount >= 1, "RewardCount값이 0 이하입니다.");
        // RewardType decides which table RewardId is looked up in; a type other than these three
        // gets no lookup.
        if (RewardType == ConsumableSelectType.Currency)
            findings.RequireRow(service.CurrencyRepository.Get(RewardId), RewardId);
        if (RewardType == ConsumableSelectType.Hero)
            findings.RequireRow(service.UnitRepository.Get(RewardId), RewardId);
        if (RewardType == ConsumableSelectType.Item)
            findings.RequireRow(service.ItemRepository.Get(RewardId), RewardId);
        return findings.Result;
    }
}
