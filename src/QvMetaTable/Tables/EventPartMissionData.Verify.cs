using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a mission. Only the one that closes a part may go without a reward.</content>
public sealed partial class EventPartMissionData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        findings.Require(
            QuestObject == QuestObject.PartGroupQuest || service.RewardRepository.Get(RewardId) != null,
            $"EventPartMissionData {Id} RewardData is empty {RewardId}");
        return findings.Result;
    }
}
