using Game.Data;
using Game.Services;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvApiModels.Advent;
using AdventScoutingQuestData = QvMetaTable.Tables.AdventScoutingQuestData;

namespace Game.Features.Advent;

/// <content>The days before the parade, with a quest for each.</content>
public sealed partial class AdventContent
{
    private bool _isClaiming;

    /// <summary>How far the day's quest is.</summary>
    public enum PrepareQuestState
    {
        None,

        /// <summary>Done, and its reward waits.</summary>
        Reward,

        /// <summary>Its reward was taken.</summary>
        Confirm,
    }

    public Prepare? PrepareData { get; private set; }

    /// <summary>Whether the scout has written something that the player has not read.</summary>
    public bool IsPrepareDiaryUpdate => PrepareData?.DiaryRecords.Exists(static record => record.IsDiaryFxOn) == true;

    /// <summary>Shows the day's quest: the one that is open, or until the next day the one that was done. Rewards left over from days before are fetched.</summary>
    public void SetPrepareData()
    {
        var leftovers = ShowQuest();
        if (leftovers.Count > 0) _ = Claim(leftovers, null);
    }

    /// <summary>Back from an errand: the server knows how far it is.</summary>
    public async Task RefreshQuest()
    {
        int id = Advent.CurrentAdventLobbyId;
        if (!await LoadLobbiesAsync() || IsGone || CurPageType != PageType.Prepare || Advent.CurrentAdventLobbyId != id || Advent.GetAdventLobby(id) == null) return;
        Advent.SetCurrentAdventLobbyToId(id);
        SetPrepareData();
        UpdateView();
    }

    /// <param name="done">When the reward is the player's.</param>
    public void OnReqPrepareRewarded(int questId, Action? done) => _ = Claim([questId], done);

    private List<int> ShowQuest()
    {
        if (Advent.CurrentAdventLobby is not { } lobby) return [];
        var (quest, cleared) = (lobby.ScoutingQuest, lobby.ClearScoutingQuests ?? []);
        if (cleared.Count > 0 && (quest == null || !Util.IsSameDay(Util.ToUtcDateTimeMilliseconds(quest.QuestAvailableAt)))) quest = cleared[^1];
        if (quest == null || MetaTableManager.AdventScoutingQuestRepository.Get(quest.QuestId) is not { } row) return [];
        PrepareData = new Prepare(
            row,
            UIUtils.GetMainRewardItemData(row.RewardId, 0),
            quest.QuestScore,
            quest.QuestObjectValue,
            quest.QuestRewarded ? PrepareQuestState.Confirm : quest.QuestScore >= quest.QuestObjectValue ? PrepareQuestState.Reward : PrepareQuestState.None,
            quest.QuestRewarded ? lobby.ScoutingQuest?.QuestAvailableAt ?? 0 : 0,
            GetPrepareDiaryRecordDatas(quest.QuestId, cleared));
        return [.. cleared.Where(old => old.QuestId != quest.QuestId && !old.QuestRewarded).Select(static old => old.QuestId)];
    }

    /// <summary>The notebook: the days that are over, and the one that is being written.</summary>
    private static List<AdventDiaryRecord.Data> GetPrepareDiaryRecordDatas(int curQuestId, List<ScoutingQuest> cleared)
    {
        var read = Advent.GetSaveData().PrepareDiaryFx;
        var records = cleared.Select((quest, i) => new AdventDiaryRecord.Data(i, false, quest.QuestId) { IsDiaryFxOn = !read.Contains(i) }).ToList();
        if (!cleared.Exists(quest => quest.QuestId == curQuestId)) records.Add(new AdventDiaryRecord.Data(cleared.Count, true, curQuestId));
        return [.. records.OrderBy(static record => record.MetaData?.DayOrder)];
    }

    private async Task Claim(List<int> questIds, Action? done)
    {
        if (_isClaiming || Advent.CurrentAdventLobbyId is not (> 0 and var lobbyId)) return;
        _isClaiming = true;
        try
        {
            foreach (int questId in questIds)
                if (await NetworkHandler.Advent.GetScoutingQuestRewardAsync(lobbyId, questId, OnRewarded) is null || IsGone) return;
        }
        finally
        {
            _isClaiming = false;
        }

        done?.Invoke();
    }

    private void OnRewarded(AdventScoutingQuestRewardResponse answer)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.ClearAcquires);
        if (answer.ClearAcquires is { Count: > 0 } rewards) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(rewards));
        if (Advent.CurrentAdventLobbyId != answer.AdventLobbyId) return;
        Advent.SetAdventScoutingQuestReward(answer);
        ShowQuest();
        UpdateView();
    }

    /// <summary>A day of scouting.</summary>
    /// <param name="NextQuestAt">When the quest after one that is done comes; 0 when there is none to wait for.</param>
    /// <param name="DiaryRecords">The notebook, day by day.</param>
    public sealed record Prepare(
        AdventScoutingQuestData CurData, RewardListItem.RewardListItemData? CurRewardData, int QuestScore, int QuestGoal, PrepareQuestState QuestState, long NextQuestAt,
        List<AdventDiaryRecord.Data> DiaryRecords);
}
