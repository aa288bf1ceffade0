/*
 * Shows a mission as part of a conversation. There are two speech parts, left and right, of which
 * one is visible; the speaker's position picks it, and the quest panel and its background follow
 * to that side. OnCreated measures the panel's offset, which UpdateView then applies with the sign
 * of the chosen side.
 */
using QvApiModels.Event;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using QvMetaTable.Tables.Client;

namespace Game.Ui.Rows.Events;

/// <summary>A line of a conversation, and what is asked in it. The question leans to the side of whoever speaks.</summary>
public sealed class EventPartMissionTalkListItem : EventMissionListItemBase
{
    [Bind] private EventPartMissionTalkListItemTalk _talkLeft;
    [Bind] private EventPartMissionTalkListItemTalk _talkRight;
    [Bind] private Transform _rtQuest;
    [Bind] private GameObject? _goQuestBgLeft;
    [Bind] private GameObject? _goQuestBgRight;

    /// <summary>
    /// The panel's distance from its anchor, never negative, so that only UpdateView decides the
    /// side.
    /// </summary>
    private float _questX;

    protected override string? ShortCut => (Data as EventListItemData)?.MetaData.QuestShortCut;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not EventListItemData data) return;
        // Left is the default: only sub data with a position other than Left moves the line to the
        // right, so missing sub data also speaks from the left.
        bool isLeft = data.SubData is not { DialoguePosition: not DialoguePosition.Left };
        _talkLeft.SetActive(isLeft);
        _talkRight.SetActive(!isLeft);
        (isLeft ? _talkLeft : _talkRight).UpdateView(data.SubData);
        if (_goQuestBgLeft != null) _goQuestBgLeft.SetActive(isLeft);
        if (_goQuestBgRight != null) _goQuestBgRight.SetActive(!isLeft);
        // With an offset of 120, X becomes -120 on the left and 120 on the right; Y is kept.
        _rtQuest.AnchoredPosition = _rtQuest.AnchoredPosition with { X = isLeft ? -_questX : _questX };
        ShowMission(data);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Must run before the first UpdateView, which would otherwise place the panel at X 0.
        _questX = MathF.Abs(_rtQuest.AnchoredPosition.X);
    }

    public sealed class EventListItemData : EventViewItemDataBase
    {
        public EventListItemData(int index, EventPartMissionData row, EventMission? mission)
        {
            Initialize(index, row.Id, EventType.PartMissionTalk, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, mission, row.RewardId, row.StrDesc);
            SetSubDataID(row.SubDataId);
            (MetaData, SubData) = (row, MetaTableManager.EventPartMissionSubRepository.Get(row.SubDataId));
        }

        public EventPartMissionData MetaData { get; }

        /// <summary>Who says what.</summary>
        public EventPartMissionSubData? SubData { get; }
    }
}
