using Game.Services;
using QvApiModels.Advent;
using QvEngine.Storage;

namespace Game.Data;

/// <content>Which effects of each parade the player has seen on this device.</content>
public sealed partial class AdventDataManager
{
    private readonly Dictionary<int, SaveData> _dicSaveDatas = [];

    private static string SaveKey => $"AdventSaveData_{Managers.User.UserId}";

    /// <summary>Takes over what is known of the parades that run. A new season begins anew.</summary>
    public void Load()
    {
        _dicSaveDatas.Clear();
        if (!Preferences.HasKey(SaveKey)) return;
        var saved = StoredRecords.ReadList<SaveData>(SaveKey);
        foreach (var lobby in _adventLobbies)
            _dicSaveDatas[lobby.Id] = saved.Find(data => data.AdventLobbyId == lobby.Id && data.SeasonId == lobby.SeasonId) ?? NewSaveData(lobby);
    }

    public void Save() => StoredRecords.WriteList(SaveKey, _dicSaveDatas.Values);

    /// <summary>What is known of the current parade. Call <see cref="Save"/> after a change.</summary>
    public SaveData GetSaveData()
    {
        if (CurrentAdventLobby is not { } lobby) return new SaveData();
        if (!_dicSaveDatas.TryGetValue(lobby.Id, out var data)) _dicSaveDatas[lobby.Id] = data = NewSaveData(lobby);
        return data;
    }

    public bool ContainsSaveData(int adventLobbyId) => _dicSaveDatas.ContainsKey(adventLobbyId);

    public void RemoveSaveData(int adventLobbyId)
    {
        if (_dicSaveDatas.Remove(adventLobbyId)) Save();
    }

    /// <summary>A new field: its effects are shown again.</summary>
    public void ResetFieldFx()
    {
        if (!_dicSaveDatas.TryGetValue(CurrentAdventLobbyId, out var data)) return;
        data.FieldCrashFx.Clear();
        (data.IsDoorAppearFx, data.IsRaidBossAppearFx) = (false, false);
        Save();
    }

    private static SaveData NewSaveData(AdventLobby lobby) => new() { SeasonId = lobby.SeasonId, AdventLobbyId = lobby.Id };

    /// <summary>What the device remembers of one parade.</summary>
    public sealed class SaveData
    {
        public long SeasonId { get; set; }
        public int AdventLobbyId { get; set; }
        public List<int> PrepareDiaryFx { get; set; } = [];
        public List<int> FieldCrashFx { get; set; } = [];
        public bool IsDoorAppearFx { get; set; }
        public bool IsRaidBossAppearFx { get; set; }
        public bool IsPrologueStory { get; set; }
        public bool IsFieldEnterStory { get; set; }
        public List<int> QuestStartStory { get; set; } = [];
        public List<int> QuestEndStory { get; set; } = [];
    }
}
