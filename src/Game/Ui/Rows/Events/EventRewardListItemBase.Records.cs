using Game.Ui.Rows.Rewards;
using QvApiModels.Event;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <content>The goal of a row.</content>
public abstract partial class EventRewardListItemBase
{
    public class EventViewItemDataBase : ListItemData
    {
        public EventViewItemDataBase() { }

        /// <summary>A goal of a plain event.</summary>
        public EventViewItemDataBase(int index, EventType eventType, EventContentsData row, EventMission? mission) =>
            Initialize(index, row.Id, eventType, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, mission, row.RewardId, row.StrDesc);

        /// <summary>A deed that brings the coins of an event, again and again. They come by mail.</summary>
        public EventViewItemDataBase(int index, EventType eventType, EventTradeData row, EventMission? mission) => Initialize(
            index, row.Id, eventType, row.QuestObject, row.QuestObjectId, mission?.QuestGoal ?? row.QuestObjectValue, mission?.QuestScore ?? 0, 0, false,
            row.StrContentsTitle, row.ContentsIconName, mission?.QuestRepetition ?? 0, row.QuestRepetitionValue);

        /// <summary>The row of the mission, the day or the trade.</summary>
        public int MetaId { get; private set; }

        public EventType EventType { get; private set; }

        public QuestObject QuestObject { get; private set; }

        public int QuestObjectId { get; private set; }

        public int QuestGoal { get; private set; }

        public int QuestScore { get; private set; }

        /// <summary>How often it was done, for what can be done again.</summary>
        public int QuestRepetition { get; private set; }

        public int QuestRepetitionValue { get; private set; }

        public int? SubDataId { get; private set; }

        public bool IsPossibleReward { get; private set; }

        /// <summary>The reward was taken.</summary>
        public bool IsComplete { get; private set; }

        /// <summary>The reward can be taken now.</summary>
        public virtual bool CanReceive => IsPossibleReward && !IsComplete;

        public RewardListItem.RewardListItemData? RewardData { get; protected set; }

        public string StrDesc { get; private set; } = "";

        public string IconName { get; private set; } = "";

        public void Initialize(
            int index, int metaId, EventType eventType, QuestObject questObject, int questObjectId, int questGoal, int questScore, int rewardId, bool isComplete,
            string? strDesc, string? iconName = null, int questRepetition = 0, int questRepetitionValue = 0)
        {
            (Index, MetaId, EventType, QuestObject, QuestObjectId) = (index, metaId, eventType, questObject, questObjectId);
            (QuestGoal, QuestScore, QuestRepetition, QuestRepetitionValue) = (questGoal, questScore, questRepetition, questRepetitionValue);
            (IsPossibleReward, IsComplete) = (questScore >= questGoal, isComplete);
            (StrDesc, IconName) = (strDesc ?? "", iconName ?? "");
            RewardData = UIUtils.GetMainRewardItemData(rewardId, 0);
        }

        public void SetSubDataID(int subDataId) => SubDataId = subDataId;

        /// <summary>A goal of the tables, as far as the server says that the player is. Without its word nothing is done yet.</summary>
        protected void Initialize(
            int index, int metaId, EventType eventType, QuestObject questObject, int questObjectId, int goal, EventMission? mission, int rewardId,
            string? strDesc, string? iconName = null) => Initialize(
            index, metaId, eventType, questObject, questObjectId, mission?.QuestGoal ?? goal, mission?.QuestScore ?? 0, rewardId, mission is { Rewarded: true }, strDesc, iconName);
    }
}
