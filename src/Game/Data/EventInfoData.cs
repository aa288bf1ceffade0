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
        UserEventMission = info.UserEventMission;
        EventSeasonPasses = info.EventSeasonPasses;
        var tables = GameService.Instance.MetaTableManager;
        MetaData = tables.EventRepository.Get(info.MetaId);
        if (MetaData is { EventType: TableEventType.ChoiceGroup } row && info.ChoiceGroupNum is { } choice)
            ChoiceData = tables.EventChoiceGroupRepository.GetData(row.GroupNum, choice);
    }

    public EventData? MetaData { get; }

    /// <summary>What the player chose, where an event lets them choose.</summary>
    public EventChoiceGroupData? ChoiceData { get; }
}
