using Game.Services;
using QvApiModels.Member;
using QvEngine.Storage;
using QvMetaTable.Tables;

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

    private string WonMarksKey => $"UserProfileWonMarks_{UserId}";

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
        if (Profile?.Insignia is { } insignia) MarkWhatDeedsHaveWon(insignia);
    }

    /// <summary>No item tells of a mark that a deed has won. So what was not there the last time is new.</summary>
    private void MarkWhatDeedsHaveWon(Insignia insignia)
    {
        List<NewItem> won =
        [
            .. Won(NewItemType.UserTitle, Tables.UserTitleRepository.GetValues(), insignia.UnlockedTitleMetaIds),
            .. Won(NewItemType.UserFlag, Tables.UserFlagRepository.GetValues(), insignia.UnlockedFlagMetaIds),
            .. Won(NewItemType.UserFrame, Tables.UserFrameRepository.GetValues(), insignia.UnlockedFrameMetaIds),
        ];
        if (Preferences.HasKey(WonMarksKey))
            foreach (var mark in won.Except(StoredRecords.ReadList<NewItem>(WonMarksKey))) AddProfileNewItem(mark.Type, mark.MetaId);
        StoredRecords.WriteList(WonMarksKey, won);

        static IEnumerable<NewItem> Won(NewItemType type, IEnumerable<ProfileItemData> rows, List<int>? ids) =>
            rows.Where(row => ids?.Contains(row.Id) == true).Select(row => new NewItem(type, row.ItemId));
    }

    private void SaveProfileNewItem() => StoredRecords.WriteList(NewItemKey, _profileNewItems.SelectMany(static marks => marks.Value.Select(id => new NewItem(marks.Key, id))));

    private sealed record NewItem(NewItemType Type, int MetaId);
}
