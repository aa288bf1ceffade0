/*
 * Holds what one step of the pass needs for display, worked out once in the constructor: both
 * reward cells, the name of the step icon and the two reward states. The states and flags come
 * from the caller and are not checked against each other here.
 */
using System.Globalization;
using Game.Services.Assets;
using Game.Ui.Rows.Rewards;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <content>A step and how far the player is.</content>
public sealed partial class EventSeasonpassRewardListItem
{
    public enum RewardState
    {
        None,

        /// <summary>It can be taken.</summary>
        Possible,

        /// <summary>It was taken.</summary>
        Done,
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(int index, RewardState freeState, RewardState cashState, EventSeasonPassRewardData row, bool isUsingPass, bool isUnlockBtnActive)
        {
            (Index, FreeRewardState, CashRewardState, MetaData) = (index, freeState, cashState, row);
            (IsUsingPass, IsUnlockBtnActive) = (isUsingPass, isUnlockBtnActive);
            // Both sides are looked up whether or not the pass is in use, so the row can show what
            // the pass would bring.
            FreeReward = UIUtils.GetMainRewardItemData(row.FreeRewardId, 0);
            CashReward = UIUtils.GetMainRewardItemData(row.SeasonPassRewardId, 0);
            // The first mission of the group lends its point icon to the step. If the group is
            // missing or empty, point is null and the format puts nothing in its place.
            string? point = MetaTableManager.EventSeasonPassRepository.GetGroupDatas(row.GroupNum) is [var mission, ..] ? mission.PointResourceName : null;
            StrStepIconName = string.Format(CultureInfo.InvariantCulture, AtlasService.EventMissionResourceFormat, point);
        }

        public RewardState FreeRewardState { get; }

        /// <summary>That of the pass.</summary>
        public RewardState CashRewardState { get; }

        public EventSeasonPassRewardData MetaData { get; }

        public RewardListItem.RewardListItemData? FreeReward { get; }

        public RewardListItem.RewardListItemData? CashReward { get; }

        public bool IsUsingPass { get; }

        /// <summary>It is the next step, which can be paid for.</summary>
        public bool IsUnlockBtnActive { get; }

        public string StrStepIconName { get; }
    }
}
