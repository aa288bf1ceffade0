using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The events among which players choose.</summary>
public sealed class EventChoiceGroupRepository : QvDictRepository<EventChoiceGroupData, int>
{
    private readonly RowGroups<EventChoiceGroupData, int> _choiceGroups = new(pick => pick.ChoiceGroup);
    private Dictionary<EventType, Dictionary<int, EventChoiceGroupData>> _picksByType = [];

    public override string TableFileName => "event_choice_group_data";

    protected override int KeySelector(EventChoiceGroupData row) => row.Id;

    /// <summary>The picks that lead to events of a kind, by the group number of the event. Null when there are none.</summary>
    public IReadOnlyDictionary<int, EventChoiceGroupData>? GetEventGroups(EventType eventType) => _picksByType.GetValueOrDefault(eventType);

    /// <summary>The pick that leads to an event.</summary>
    public EventChoiceGroupData? GetData(EventType eventType, int groupNum) =>
        _picksByType.TryGetValue(eventType, out var picks) ? picks.GetValueOrDefault(groupNum) : null;

    /// <summary>The pick of a choice that leads to the event with this group number.</summary>
    public EventChoiceGroupData? GetData(int choiceGroup, int groupNum) =>
        _choiceGroups.Get(choiceGroup)?.FirstOrDefault(pick => pick.GroupNum == groupNum);

    /// <summary>All picks of a choice, or null when there is no such choice.</summary>
    public IReadOnlyList<EventChoiceGroupData>? GetDatasByChoiceGroup(int choiceGroup) => _choiceGroups.Get(choiceGroup);

    /// <summary>The group numbers of the events of a choice, each once. Null when there is no such choice.</summary>
    public IReadOnlyList<int>? GetEventGroupNumsByChoiceGroup(int choiceGroup) =>
        _choiceGroups.Get(choiceGroup)?.Select(pick => pick.GroupNum).Distinct().ToList();

    protected override void Postprocess(IReadOnlyList<EventChoiceGroupData> loaded)
    {
        base.Postprocess(loaded);
        _choiceGroups.Replace(Rows);
        var picksByType = new Dictionary<EventType, Dictionary<int, EventChoiceGroupData>>();
        foreach (EventChoiceGroupData pick in Rows)
        {
            picksByType.TryAdd(pick.EventType, []);
            picksByType[pick.EventType][pick.GroupNum] = pick;
        }

        _picksByType = picksByType;
    }
}
