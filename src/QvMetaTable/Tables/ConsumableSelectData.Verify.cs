/*
 * Checks one choice by itself: its place, its reward and its amount, with the faults gathered into
 * one result.
 */
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of something that can be chosen from a box.</content>
public sealed partial class ConsumableSelectData : IBoxEntry, IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(RewardNum > 0, "RewardNum은 0을 초과해야 합니다.");
        // The type picks the table for RewardId, so an id that exists only among the items fails
        // for a Hero entry. Types not named here pass without a lookup.
        if (Type == ConsumableSelectType.Hero)
            findings.RequireRow(service.UnitRepository.Get(RewardId), RewardId);
        if (Type == ConsumableSelectType.Currency)
            findings.Require(service.CurrencyRepository.Get(RewardId) != null, "CurrencyData가 존재하지 않습니다.");
        if (Type == ConsumableSelectType.Item)
            findings.Require(service.ItemRepository.Get(RewardId) != null, "ItemData가 존재하지 않습니다.");
        findings.Require(RewardAmount >= 1, $"RewardAmount값은 0을 초과해야 합니다. {RewardAmount}");
        return findings.Result;
    }
}
