using Game.Services;
using Game.Shell;
using QvApiModels.Event;
using EventChoiceGroupData = QvMetaTable.Tables.EventChoiceGroupData;
using EventData = QvMetaTable.Tables.EventData;
using TableEventType = QvMetaTable.Defines.EventType;

namespace Game.Data;

/// <summary>An event of the player with its row.</summary>
public sealed class EventInfoData : EventInfo
{
    /// <summary>An event that the server need not name.</summary>
    public EventInfoData(EventData row) => (MetaId, MetaData) = (row.Id, row);

    public EventInfoData(EventInfo info)
    {
        MetaId = info.MetaId;
        EventType = info.EventType;
        EventContentsType = info.EventContentsType;
        GroupNum = info.GroupNum;
        StartAt = info.StartAt;
        EndAt = info.EndAt;
        UserEndDate = info.UserEndDate;
        UserEndDays = info.UserEndDays;
        MissionEndAt = info.MissionEndAt;
        ChoiceGroupNum = info.ChoiceGroupNum;
        SetMissions(info.UserEventMission);
        EventSeasonPasses = info.EventSeasonPasses;
        var tables = GameService.Instance.MetaTableManager;
        MetaData = tables.EventRepository.Get(info.MetaId);
        if (MetaData is { EventType: TableEventType.ChoiceGroup } row && info.ChoiceGroupNum is { } choice)
            ChoiceData = tables.EventChoiceGroupRepository.GetData(row.GroupNum, choice);
    }

    public EventData? MetaData { get; }

    /// <summary>What the player chose, where an event lets them choose.</summary>
    public EventChoiceGroupData? ChoiceData { get; }

    /// <summary>The kind of the event and its number in the tables of that kind. After a choice they are those of what was chosen.</summary>
    public (TableEventType Type, int GroupNum) Played => ChoiceData is { } choice ? (choice.EventType, choice.GroupNum) : (MetaData!.EventType, MetaData.GroupNum);

    /// <summary>What its page stands on.</summary>
    public string? Picture => ChoiceData?.ImageResource ?? MetaData!.ImageResource1;

    /// <summary>When it ends for this player, in Unix milliseconds; 0 when it has no end.</summary>
    public long Until => (UserEndDate ?? EndAt ?? 0) is var end && !Util.IsForGood(end) ? end : 0;

    public bool IsOver => Until > 0 && Util.GetTimeMs(Until) == TimeSpan.Zero;

    /// <summary>When the server last counted the missions, by <see cref="EventDataManager.GetCurrentTimeExcludingFocusTime"/>.</summary>
    public TimeSpan CountedAt { get; private set; }

    public EventMission? FindMission(int metaId) => UserEventMission?.Find(mission => mission.MetaId == metaId);

    /// <summary>How long the player still has to stay until a mission is done that counts minutes.</summary>
    /// <param name="next">The mission.</param>
    /// <param name="passed">The one before it, which is done. A server may count the next only from there on.</param>
    public TimeSpan LeftFor(EventMission next, EventMission? passed) =>
        CountedAt + TimeSpan.FromMinutes(MissingFor(next, passed)) - GameService.Instance.DataManager.Event.GetCurrentTimeExcludingFocusTime();

    /// <summary>The player has stayed long enough, and the server has not told so yet.</summary>
    /// <inheritdoc cref="LeftFor"/>
    public void Finish(EventMission next, EventMission? passed)
    {
        int minutes = MissingFor(next, passed);
        foreach (var mission in UserEventMission ?? [])
            if (mission.QuestScore > 0) mission.QuestScore = Math.Min(mission.QuestGoal, mission.QuestScore + minutes);
        next.QuestScore = next.QuestGoal;
        CountedAt += TimeSpan.FromMinutes(minutes);
    }

    public void SetMissions(List<EventMission>? missions)
    {
        UserEventMission = missions;
        CountedAt = GameService.Instance.DataManager.Event.GetCurrentTimeExcludingFocusTime();
    }

    private static int MissingFor(EventMission next, EventMission? passed) => next.QuestGoal - (next.QuestScore < 1 && passed != null ? passed.QuestScore : next.QuestScore);
}
