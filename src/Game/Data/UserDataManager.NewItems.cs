using Game.Services;

namespace Game.Data;

/// <content>Titles, flags and frames that the player got and has not looked at yet.</content>
public sealed partial class UserDataManager
{
    private readonly Dictionary<NewItemType, List<int>> _profileNewItems = [];

    public enum NewItemType
    {
        UserTitle,
        UserFlag,
        UserFrame,
    }

    private string NewItemKey => $"UserProfileNewItem_{UserId}";

    public void AddProfileNewItem(NewItemType type, int metaId)
    {
        if (!_profileNewItems.TryGetValue(type, out var ids)) _profileNewItems[type] = ids = [];
        ids.Add(metaId);
        SaveProfileNewItem();
    }

    public bool ContainsKeyProfileNewItem(NewItemType type) => _profileNewItems.ContainsKey(type);

    public bool IsProfileNewItem(NewItemType type) => _profileNewItems.TryGetValue(type, out var ids) && ids.Count > 0;

    public bool ContainsProfileNewItem(NewItemType type, int metaId) => _profileNewItems.TryGetValue(type, out var ids) && ids.Contains(metaId);

    public void ClearProfileNewItem(NewItemType type)
    {
        if (_profileNewItems.Remove(type)) SaveProfileNewItem();
    }

    private void LoadProfileNewItem()
    {
        _profileNewItems.Clear();
        foreach (var marks in StoredRecords.ReadList<NewItem>(NewItemKey).Distinct().GroupBy(static item => item.Type))
            _profileNewItems[marks.Key] = [.. marks.Select(static item => item.MetaId)];
    }

    private void SaveProfileNewItem() => StoredRecords.WriteList(NewItemKey, _profileNewItems.SelectMany(static marks => marks.Value.Select(id => new NewItem(marks.Key, id))));

    private sealed record NewItem(NewItemType Type, int MetaId);
}
