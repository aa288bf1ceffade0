using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using QvApiModels.Advent;
using QvMetaTable.Defines;
using AdventLobbyData = QvMetaTable.Tables.AdventLobbyData;

namespace Game.Data;

/// <summary>The parades: which lead through the land now, and in which of them the player fights.</summary>
public sealed partial class AdventDataManager : FeatureData
{
    private AdventLobbyResponse? _adventLobbyResponse;
    private List<AdventLobby> _adventLobbies = [];
    private List<AdventLobby> _startAdventLobbies = [];

    public AdventLobby? CurrentAdventLobby { get; private set; }

    public AdventLobbyData? CurrentAdventData { get; private set; }

    /// <summary>0 without one.</summary>
    public int CurrentAdventLobbyId => CurrentAdventLobby?.Id ?? 0;

    /// <param name="doneError">Runs when the request fails.</param>
    /// <returns>Whether an answer came.</returns>
    public async Task<bool> GetLobbyAsync(Action? done, Action? doneError) => await Network.Advent.GetLobbyAsync(lobby =>
    {
        SetLobbyResponse(lobby);
        done?.Invoke();
    }, doneError) != null;

    /// <summary>Sorts the parades into those that have begun and those still to come. Again whenever one begins or ends.</summary>
    public void SetAdventLobbyInProgress()
    {
        long now = Util.GetCurrentTimeStampMilliseconds();
        var lobbies = _adventLobbyResponse?.Lobbies ?? [];
        _startAdventLobbies = lobbies.FindAll(lobby => now < lobby.StartAt);
        _adventLobbies = [.. lobbies.Where(lobby => Util.ContainsTime(now, lobby.StartAt, lobby.EndAt)).OrderBy(static lobby => lobby.SeasonStartAt)];
        Managers.Badge.SetData(BadgeDataManager.Category.Advent);
    }

    public List<AdventLobby> GetAdventLobbies() => _adventLobbies;

    public int GetAdventLobbyCount() => _adventLobbies.Count;

    public AdventLobby? GetAdventLobby(int id) => _adventLobbies.Find(lobby => lobby.Id == id);

    /// <summary>Those still to come, the next one first.</summary>
    public List<AdventLobby> GetStartAdventLobbies() => [.. _startAdventLobbies.OrderBy(static lobby => lobby.StartAt)];

    public void SetCurrentAdventLobbyToId(int id)
    {
        if (_adventLobbies.Count > 0) Select(GetAdventLobby(id));
    }

    public void SetCurrentAdventLobbyToIndex(int index)
    {
        if (index >= 0 && index < _adventLobbies.Count) Select(_adventLobbies[index]);
    }

    public void SetCurrentAdventData() => CurrentAdventData = Tables.AdventLobbyRepository.Get(CurrentAdventLobbyId);

    /// <summary>The player leaves the parade.</summary>
    public void ResetData()
    {
        AttType = AttackType.None;
        (CurrentAdventLobby, CurrentAdventData, CurrentStageId) = (null, null, 0);
        _adventField.Clear();
        _adventBossRaid.Clear();
    }

    /// <summary>After an operation was given up.</summary>
    public void SetAdventLobby(AdventAbandonResponse response)
    {
        if (response.AdventLobby is not { } lobby) return;
        if (_adventLobbyResponse?.Lobbies is { } lobbies && lobbies.RemoveAll(known => known.Id == lobby.Id) > 0) lobbies.Add(lobby);
        SetAdventLobbyInProgress();
        CurrentAdventLobby = lobby;
    }

    public void SetAdventScoutingQuestReward(AdventScoutingQuestRewardResponse response)
    {
        if (Stored(response.AdventLobbyId) is { } lobby)
            (lobby.ScoutingQuest, lobby.ClearScoutingQuests) = (response.NextScoutingQuest, response.ClearScoutingQuests);
        SetAdventLobbyInProgress();
        SetCurrentAdventLobbyToId(response.AdventLobbyId);
    }

    public void SetCurrencyAdventLobbySeasonReward(bool isSeasonReward) => ChangeCurrent(lobby => lobby.SeasonReward = isSeasonReward);

    /// <summary>Whether presents for the season's points wait in the parade that the player is in; for somebody outside, in any that runs.</summary>
    public bool HasSeasonReward() => CurrentAdventLobby?.SeasonReward ?? _adventLobbies.Exists(static lobby => lobby.SeasonReward);

    /// <summary>After a new search for operations.</summary>
    public void SetOperationData(SearchOperationResponse response) => ChangeCurrent(lobby => lobby.OperationIds = response.OperationIds);

    /// <summary>Asks whether the player gives the operation up.</summary>
    public void SelectOperationGiveUp(Action? doneGiveUp) => GameService.Instance.PopupManager.OpenMessagePopup_ConfirmCancel(
        LocalText.GetString("Advent_Operation_Retire_Title"),
        LocalText.GetString("Advent_Operation_Retire_Body"),
        LocalText.GetString("Advent_Operation_Retire_Btn"),
        LocalText.GetString("Common_Btn_Close"),
        () => Network.Advent.AbandonOperationAsync(CurrentAdventLobbyId, answer =>
        {
            SetAdventLobby(answer);
            doneGiveUp?.Invoke();
        }),
        isDimmedCloseable: true,
        Stake.Loses);

    public TimeSpan GetEndTime() => CurrentAdventLobby is { } lobby ? Util.GetTimeMs(lobby.EndAt) : TimeSpan.Zero;

    /// <summary>Until the next parade begins.</summary>
    public TimeSpan GetStartTime() => GetStartAdventLobbies() is [var next, ..] ? Util.GetTimeMs(next.StartAt) : TimeSpan.Zero;

    /// <summary>Until no new battle may begin. Below zero afterwards.</summary>
    public TimeSpan GetUserEndTime() => CurrentAdventLobby is null
        ? TimeSpan.Zero
        : GetEndTime() - TimeSpan.FromMinutes(Tables.ConstantRepository.GetInt(ConstantKeys.Advent_Admission_Restriction_Minute));

    internal void SetLobbyResponse(AdventLobbyResponse response)
    {
        _adventLobbyResponse = response;
        SetAdventLobbyInProgress();
        Load();
    }

    private AdventLobby? Stored(int id) => _adventLobbyResponse?.Lobbies?.Find(lobby => lobby.Id == id);

    private void Select(AdventLobby? lobby)
    {
        CurrentAdventLobby = lobby;
        SetCurrentAdventData();
    }

    /// <summary>Changes every record of the current parade: after an answer about it alone there are two.</summary>
    private void ChangeCurrent(Action<AdventLobby> change)
    {
        if (CurrentAdventLobby is not { } current) return;
        foreach (var lobby in new[] { current, Stored(current.Id), GetAdventLobby(current.Id) }.OfType<AdventLobby>()) change(lobby);
    }
}
