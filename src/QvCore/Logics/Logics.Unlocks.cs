using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>What a player's level and furthest campaign stage open.</content>
public static partial class Logics
{
    public static class Unlocks
    {
        /// <summary>What the table does not list is open.</summary>
        public static bool IsOpen(ContentsUnlockRepository unlocks, ContentsType contents, int userLevel, int clearedStageId) =>
            unlocks.GetValues().All(row => row.ContentsType != contents || IsOpen(row, userLevel, clearedStageId));

        public static bool IsOpen(ContentsUnlockData row, int userLevel, int clearedStageId) => row.UnlockType == UnlockType.Condition
            ? userLevel >= row.UserLevel && clearedStageId >= row.CampaignStageId
            : row.UnlockType == UnlockType.Unlock;

        /// <summary>Whether the player has come far enough to buy the stall.</summary>
        public static bool CanBuy(FleaMarketStallData stall, int userLevel, int clearedStageId) => stall.BuyUnlockConditionType switch
        {
            BuyUnlockConditionType.UserLevelReach => userLevel >= stall.BuyUnlockConditionValue,
            BuyUnlockConditionType.StageReach => clearedStageId >= stall.BuyUnlockConditionValue,
            _ => true,
        };
    }
}
