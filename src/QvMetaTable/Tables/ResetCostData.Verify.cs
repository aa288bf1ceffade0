using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a reset.</content>
public sealed partial class ResetCostData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        for (int i = 0; i < Acquires.Length; i++)
        {
            AcquireItem item = Acquires[i];
            findings.Require(
                item.Id == 0 || VerifyMetaId(item.Type, item.Id, service), $"Type{i + 1} Id{i + 1} 이 존재하지 않습니다.");
        }

        return findings.Result;
    }

    /// <summary>Whether a reset can give this back: only items and currencies.</summary>
    private static bool VerifyMetaId(RewardType type, int itemId, MetaTableService service) => type switch
    {
        RewardType.Item => service.ItemRepository.Get(itemId) != null,
        RewardType.Currency => service.CurrencyRepository.Get(itemId) != null,
        _ => false,
    };
}
