using Game.Services;
using QvEngine.Storage;

namespace Game.Data;

/// <content>Which events the player has not opened yet. An event is new only the first time that it is seen.</content>
public sealed partial class EventDataManager
{
    private readonly List<SaveNewEventData> _saveNewEventDatas = [];
    private readonly HashSet<int> _newEvents = [];

    private static string NewEventKey => $"NewEventLabel_{Managers.User.UserId}";

    public void LoadNewEvent()
    {
        if (!Preferences.HasKey(NewEventKey)) return;
        _saveNewEventDatas.Clear();
        _saveNewEventDatas.AddRange(StoredRecords.ReadList<SaveNewEventData>(NewEventKey));
        _newEvents.UnionWith(_saveNewEventDatas.Where(static saved => saved.IsNew).Select(static saved => saved.MetaId));
    }

    public void SaveNewEvent() => StoredRecords.WriteList(NewEventKey, _saveNewEventDatas);

    public void AddNewEventData(int metaId)
    {
        if (GetNewEventData(metaId) != null) return;
        _newEvents.Add(metaId);
        _saveNewEventDatas.Add(new SaveNewEventData { MetaId = metaId, IsNew = true });
        SaveNewEvent();
        RefreshBadge();
    }

    /// <summary>The player has seen the event.</summary>
    public void RemoveNewEventData(int metaId)
    {
        _newEvents.Remove(metaId);
        if (GetNewEventData(metaId) is not { IsNew: true } saved) return;
        saved.IsNew = false;
        SaveNewEvent();
        RefreshBadge();
    }

    public bool HasNewEvent(int metaId) => _newEvents.Contains(metaId);

    public SaveNewEventData? GetNewEventData(int metaId) => _saveNewEventDatas.Find(saved => saved.MetaId == metaId);

    public void ClearNewBadge()
    {
        Preferences.DeleteKey(NewEventKey);
        _saveNewEventDatas.Clear();
        _newEvents.Clear();
    }
}
